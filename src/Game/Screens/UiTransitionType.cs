namespace Quenlith;

/// <summary>What covers the screen while one is exchanged for another.</summary>
public enum UiTransitionType
{
    None = 0,
    FadeBlack = 1,
    Loading = 2,
}
