namespace Quenlith.Kit;

/// <summary>The button colours, named like their sprites.</summary>
public enum ButtonColor
{
    /// <summary>The primary action.</summary>
    Raspberry,

    /// <summary>Secondary actions.</summary>
    Cream,

    /// <summary>Playing and buying.</summary>
    Green,
}
