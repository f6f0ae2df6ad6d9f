/*
 * Fills in the announcement, shakes its icon and waits for a tap on the close button. Show arms
 * the button and keeps the callback; CloseAction, run by the tap or by a direct call, disarms the
 * button, ends the shaking and runs the callback.
 */
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Announces a message or a call with a shaking icon until the reader taps.</summary>
public class LaunchScreenModule : Component
{
    public Button closeButton = null!;
    public Label appNameLabel = null!;
    public Label characterNameLabel = null!;
    public Image notificationImage = null!;
    public Sprite? callSprite;
    public Sprite? messageSprite;

    Action? closeCallback;
    Tween? shakeTween;

    public void Show(PhoneActionInfo info, Action? closeCallback)
    {
        closeButton.Get<Graphic>().catchesTouches = true;
        appNameLabel.Text = info.PhoneData.Titles.Current;
        characterNameLabel.Text = info.CharacterName;
        notificationImage.Sprite = info.PhoneData.phoneActionType == PhoneActionType.Call ? callSprite : messageSprite;
        notificationImage.SetNativeSize();

        // Show may come again before a close, so the old shake is stopped and the angle set back,
        // or the new shake would start from a tilt.
        shakeTween?.Kill();
        notificationImage.Transform.LocalAngle = 0;
        shakeTween = notificationImage.Transform.ShakeRotation(duration: 1, strength: 20, shakesPerSecond: 30, randomness: 100)
            .Looped().WithId(StoryTweens.Id);
        this.closeCallback = closeCallback;
    }

    public void CloseAction()
    {
        closeButton.Get<Graphic>().catchesTouches = false;
        shakeTween?.Kill(complete: true);
        shakeTween = null;

        var callback = closeCallback;
        // Cleared before the call, so that a callback that calls Show keeps the new one, and a
        // second close runs nothing.
        closeCallback = null;
        callback?.Invoke();
    }

    protected override void OnCreated() => closeButton.Clicked += CloseAction;

    protected override void OnDestroyed() => closeButton.Clicked -= CloseAction;
}
