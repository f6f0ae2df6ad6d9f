namespace Modules.Story;

/// <summary>What a tween of a story object changes.</summary>
public enum TweenType
{
    Move = 0,
    Rotate = 1,
    Scale = 2,
    Color = 3,
    Fade = 4,
    Text = 5,
}
