namespace Modules.Story;

/// <summary>Which way the pattern of a cover runs.</summary>
public enum TransitionDirection
{
    Forward = 1,
    Backrward = -1,
}
