namespace Quenlith;

/// <summary>What happens to the open screens and popups when another one opens.</summary>
public enum SceneShowType
{
    /// <summary>They are hidden at once: the popups, and for a screen also the screens.</summary>
    Single = 0,
    Additive = 1,
}
