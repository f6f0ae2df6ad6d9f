namespace Modules.Story;

/// <summary>When a bubble disappears.</summary>
public enum BubbleDisappearType
{
    /// <summary>When the player goes on.</summary>
    Standart = 0,

    /// <summary>By itself, after the state's delay.</summary>
    Skippable = 1,
}
