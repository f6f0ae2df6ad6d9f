namespace Modules.Story;

/// <summary>How a preset has its bubbles appear.</summary>
public enum BubbleShowType
{
    Place = 0,
    Fade = 1,
    Step = 2,
}
