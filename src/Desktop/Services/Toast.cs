using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Quenlith.Kit;

namespace Desktop.Services;

/// <summary>A short text at the lower edge of the screen that goes by itself.</summary>
sealed class Toast : Component
{
    const float Seconds = 2;
    const float FadingTime = 0.2f;

    internal static void Show(string text)
    {
        var canvas = new SceneObject("toast").Add<Canvas>();
        var label = canvas.AddFrame("Interface/plate", 860, 120).Anchored(Anchor.Bottom).At(0, 320).AddWhiteText("", 42);
        label.ShrinkToFit(24).Stretched(24).Text = text;
        canvas.Add<CanvasGroup>().Alpha = 0;
        canvas.Add<Toast>();
    }

    protected override void OnEnabled() => StartRoutine(HideLater());

    IEnumerator<Wait> HideLater()
    {
        Get<CanvasGroup>().FadeTo(1, FadingTime).Unscaled();
        yield return Wait.ForReal(Seconds);
        Get<CanvasGroup>().FadeTo(0, FadingTime).Unscaled().WhenDone(() => Owner.Destroy());
    }
}
