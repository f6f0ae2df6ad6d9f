namespace Engine.Interface;

/// <summary>Where the children of a layout get their width or their height from.</summary>
public enum Sizing
{
    /// <summary>They keep the size they have.</summary>
    Own,

    /// <summary>They get what they would like, and those that are flexible share what is left.</summary>
    Preferred,

    /// <summary>They get what they would like, and all share what is left.</summary>
    Fill,
}
