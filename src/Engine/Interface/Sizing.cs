namespace Engine.Interface;

/// <summary>Where the children of a layout get their width or their height from.</summary>
public enum Sizing
{
    /// <summary>They keep the size they have.</summary>
    Own,

    /// <summary>They get their preferred size, and the flexible ones share the rest.</summary>
    Preferred,

    /// <summary>They get their preferred size, and all share the rest.</summary>
    Fill,
}
