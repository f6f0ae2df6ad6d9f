namespace Modules.Story;

/// <summary>When a bubble appears.</summary>
public enum BubbleAppearType
{
    /// <summary>When the state's motions are over.</summary>
    Standart = 0,

    /// <summary>While they run.</summary>
    OnRun = 1,
}
