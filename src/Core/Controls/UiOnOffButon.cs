using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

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

    protected override void OnEnabled() => button.Clicked += Nod;

    protected override void OnDisabled() => button.Clicked -= Nod;

    /// <summary>A click is seen on the sign too.</summary>
    void Nod()
    {
        if (buttonIcon is null)
            return;

        Tween.KillByTarget(buttonIcon.Transform, complete: true);
        buttonIcon.Transform.PunchScale(new Vector3(0.12f, 0.12f, 0), 0.3f, swings: 2).Unscaled();
    }
}
