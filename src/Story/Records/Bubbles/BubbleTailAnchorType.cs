namespace Modules.Story;

/// <summary>Where a bubble's tail sits; in the centre there is none.</summary>
public enum BubbleTailAnchorType
{
    TopLeft = 0,
    TopCenter = 1,
    TopRight = 2,
    Center = 3,
    BottomLeft = 4,
    BottomCenter = 5,
    BottomRight = 6,
}
