using Engine.Drawing;

namespace Engine.Interface;

/// <summary>
/// How a control shows its state. A state's own sprite replaces the image's, untinted; without one, the state's colour multiplies the
/// graphic's.
/// </summary>
public sealed class ControlStyle
{
    public Sprite? highlightedSprite;
    public Sprite? pressedSprite;
    public Sprite? disabledSprite;

    public Color highlightedColor = new(1.05f, 1.05f, 1.05f);
    public Color pressedColor = new(0.88f, 0.88f, 0.88f);
    public Color disabledColor = new(0.8f, 0.8f, 0.8f, 0.6f);

    /// <summary>The scale of the whole control while it is pressed.</summary>
    public float pressedScale = 0.95f;

    /// <summary>The duration of a state change, in unscaled seconds.</summary>
    public float duration = 0.1f;

    internal Sprite? SpriteOf(ControlState state) => state switch
    {
        ControlState.Highlighted => highlightedSprite,
        ControlState.Pressed => pressedSprite,
        ControlState.Disabled => disabledSprite,
        _ => null,
    };

    internal Color ColorOf(ControlState state) => SpriteOf(state) is not null ? Color.White : state switch
    {
        ControlState.Highlighted => highlightedColor,
        ControlState.Pressed => pressedColor,
        ControlState.Disabled => disabledColor,
        _ => Color.White,
    };

    internal float ScaleOf(ControlState state) => state == ControlState.Pressed ? pressedScale : 1;
}
