using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Quenlith.Kit;

namespace Desktop.Services;

/// <summary>A short message at the bottom of the screen that fades out after two seconds.</summary>
sealed class Toast : Component
{
    const float Seconds = 2;
    const float FadingTime = 0.2f;

    internal static void Show(string text)
    {
        var canvas = new SceneObject("toast").Add<Canvas>();
        canvas.Owner.MakePersistent();
        var label = canvas.AddFrame("Interface/plate", 860, 120).Anchored(Anchor.Bottom).At(0, 320).AddWhiteText("", TextSize.Body);
        label.ShrinkToFit(TextSize.Small).Stretched(24).Text = text;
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
