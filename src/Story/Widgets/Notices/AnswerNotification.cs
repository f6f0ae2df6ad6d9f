using Engine;
using Engine.Drawing;
using Engine.Text;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>The notice that follows an answer, such as that somebody will remember it.</summary>
public class AnswerNotification : Component
{
    /// <summary>The id of the tweens of all notices.</summary>
    public const string TweenId = "AnswerNotification";

    public CanvasGroup canvasGroup = null!;
    public Label notificationTextField = null!;

    /// <summary>Takes the colour of the notice's kind.</summary>
    public Image? background;

    public CanvasGroup CanvasGroup => canvasGroup;

    public void Initialize(Color backgroundColor, string notificationText)
    {
        notificationTextField.Text = notificationText;
        background?.Color = backgroundColor;
    }

    /// <summary>Appears, stays a while, disappears and destroys itself, in real time: skipping a motion must not cut it short.</summary>
    public void Play(AnswerNotificationSettings settings) => new Sequence().WithId(TweenId).Unscaled()
        .Append(Transform.ScaleTo(settings.ScaleValue, settings.ShowDuration).AsStart().Ease(settings.ShowAnimationCurve))
        .Join(canvasGroup.FadeTo(0, settings.ShowDuration).AsStart().Ease(settings.ShowAnimationCurve))
        .Wait(settings.Delay)
        .Append(Transform.ScaleTo(settings.ScaleValue, settings.HideDuration).Ease(settings.HideAnimationCurve))
        .Join(canvasGroup.FadeTo(0, settings.HideDuration).Ease(settings.HideAnimationCurve))
        .Call(() => Owner.Destroy());
}
