namespace Modules.Story;

/// <summary>The pattern in which a cover closes over the screen and opens again.</summary>
public enum TransitionType
{
    Fade = 0,
    Clock = 1,
    Vertical = 2,
    Horizontal = 3,
    Focus = 4,
}
