using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith;

/// <summary>A button with one picture for on and one for off. Its owner knows which it is.</summary>
public class UiOnOffButon : Component
{
    public Button button = null!;

    /// <summary>What shows the state; the button itself if there is none.</summary>
    public Image? buttonIcon;

    public Sprite? onSprite;
    public Sprite? offSprite;

    /// <summary>Raised at a click.</summary>
    public event Action ButtonEvent
    {
        add => button.Clicked += value;
        remove => button.Clicked -= value;
    }

    public void SetState(bool isOn)
    {
        if ((buttonIcon ?? button.Face) is Image shown)
            shown.Sprite = isOn ? onSprite : offSprite;
    }
}
