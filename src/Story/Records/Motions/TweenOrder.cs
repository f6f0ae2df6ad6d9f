namespace Modules.Story;

/// <summary>When a tween starts.</summary>
public enum TweenOrder
{
    /// <summary>After the previous one.</summary>
    Append = 0,

    /// <summary>Together with the previous one.</summary>
    Join = 1,
}
