using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Quenlith;

/// <summary>A button with an on and an off sprite. The owner keeps the state.</summary>
public class UiOnOffButon : Component
{
    public Button button = null!;

    /// <summary>The image that shows the state; without one, the button's own image does.</summary>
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

    protected override void OnEnabled() => button.Clicked += PunchIcon;

    protected override void OnDisabled() => button.Clicked -= PunchIcon;

    /// <summary>Gives the icon a short scale punch as click feedback.</summary>
    void PunchIcon()
    {
        if (buttonIcon is null)
            return;

        Tween.KillByTarget(buttonIcon.Transform, complete: true);
        buttonIcon.Transform.PunchScale(new Vector3(0.12f, 0.12f, 0), 0.3f, swings: 2).Unscaled();
    }
}
