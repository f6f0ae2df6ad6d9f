using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;

namespace Quenlith;

/// <summary>
/// Base of all popups, each a scene of its own. While it is open, the popup below isn't drawn and what is left behind it is
/// blurred.
/// </summary>
public class BasePopup : UiControl
{
    const string Blur = "_Size";
    const string AdditiveColor = "_AdditiveColor";
    const string MultiplyColor = "_MultiplyColor";

    /// <summary>Seconds in which the picture behind a closing popup clears up.</summary>
    const float ClearingTime = 0.1f;

    /// <summary>Seconds in which music and sounds step back and return.</summary>
    const float MutingTime = 1;

    public UiPopupType popupType;

    /// <summary>Music and sounds step back while it is open.</summary>
    public bool isNeedMuteSounds = true;

    /// <summary>Hides the popup below, and leaves the picture behind blurred for it.</summary>
    public bool isSupportOverlay = true;

    public Button? closeButton;
    public string? closeButtonSfxPath;

    /// <summary>Labels that get the outline.</summary>
    public List<Label> outlineLabels = [];

    public TextStyle? outlineMaterial;

    /// <summary>Fills the screen behind the popup with what it covers.</summary>
    public Image? blurImage;

    public UiPopupType PopupType => popupType;

    static DynamicSettings Look => DynamicSettings.Instance;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        var below = isSupportOverlay ? UiManager.Instance.ActivePopups.LastOrDefault() : null;
        if (below is not null)
            Replace(below);
        if (blurImage is not null)
            blurImage.Material = (below?.blurImage ?? blurImage).Material!.Copy();
        foreach (var label in outlineLabels)
            label.Style = outlineMaterial;
    }

    public override void ShowTweenData(bool immediately, float delay)
    {
        base.ShowTweenData(immediately, delay);
        if (blurImage?.Material is { } glass)
            Change(new Sequence(), glass, Look.EndBlurValue, Look.EndBlurAditiveColor, Look.EndBlurMultiplayerColor, ShowDuration);
    }

    public override void HideTweenData(bool immediately, float delay)
    {
        base.HideTweenData(immediately, delay);
        var isLast = UiManager.Instance.ActivePopups.Count == 1;
        if (blurImage?.Material is { } glass && (isLast || !isSupportOverlay))
            Change(new Sequence().Wait(HideDuration - ClearingTime), glass,
                Look.StarBlurValue, Look.StartBlurAditiveColor, Look.StartBlurMultiplayerColor, ClearingTime);
    }

    public void Quit(bool immediately)
    {
        if (immediately)
            HideImmediately();
        else
            Hide();
    }

    protected override void OnEnabled()
    {
        if (closeButton is not null)
            closeButton.Clicked += CloseButton_OnClick;
        ChangeVolumes(GameSettings.Instance.MutedMisicVolume);
    }

    protected override void OnDisabled()
    {
        if (closeButton is not null)
            closeButton.Clicked -= CloseButton_OnClick;
        ChangeVolumes(GameSettings.Instance.NormalMusicVolume);
    }

    protected virtual void CloseButton_OnClick()
    {
        AudioManager.PlayButtonSfx(closeButtonSfxPath);
        Hide();
    }

    void ChangeVolumes(float volume)
    {
        if (!isNeedMuteSounds || AudioManager.InstanceIfExist is not { } audio)
            return;

        audio.ChangeMusicVolume(this, volume, MutingTime);
        audio.ChangeSfxVolume(this, volume, MutingTime);
    }

    /// <summary>Takes the place of the popup below until this one has gone. Then that one comes in again.</summary>
    void Replace(BasePopup below)
    {
        var canvas = below.Get<Canvas>();
        canvas.Enabled = false;
        uiControlCallbacksInfo.afterHideCallback += _ =>
        {
            if (!below.IsAlive())
                return;

            // Two glasses over each other would darken the screen for a moment.
            Get<Canvas>().Enabled = false;
            canvas.Enabled = true;
            if (below.IsHidden)
                below.ShowTweenData(false, 0);
        };
    }

    void Change(Sequence sequence, Material glass, float blur, Color added, Color multiplied, float duration) => sequence
        .Append(glass.FloatTo(Blur, blur, duration))
        .Join(glass.ColorTo(AdditiveColor, added, duration))
        .Join(glass.ColorTo(MultiplyColor, multiplied, duration))
        .Unscaled().WithTarget(blurImage);
}
