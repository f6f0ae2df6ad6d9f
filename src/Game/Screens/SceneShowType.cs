namespace Quenlith;

/// <summary>What becomes of the screens and popups that are there when another opens.</summary>
public enum SceneShowType
{
    /// <summary>They are hidden at once: the popups, and for a screen also the screens.</summary>
    Single = 0,
    Additive = 1,
}
