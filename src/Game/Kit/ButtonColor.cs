namespace Quenlith.Kit;

/// <summary>The colours of buttons, named as their pictures are.</summary>
public enum ButtonColor
{
    /// <summary>What the player will most likely want.</summary>
    Raspberry,

    /// <summary>Everything else.</summary>
    Cream,

    /// <summary>Play and pay.</summary>
    Green,
}
