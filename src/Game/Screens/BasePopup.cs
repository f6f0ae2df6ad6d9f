using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;

namespace Quenlith;

/// <summary>Base of all popups, each in its own scene. An open popup hides the popup below, blurs the backdrop and ducks the audio.</summary>
public class BasePopup : UiControl
{
    /// <summary>Seconds in which the audio is ducked and restored.</summary>
    const float MutingTime = 1;

    const string Blur = "_Size";
    const string AdditiveColor = "_AdditiveColor";
    const string MultiplyColor = "_MultiplyColor";

    /// <summary>Seconds in which the blur fades out at the end of a hide.</summary>
    const float ClearingTime = 0.1f;

    public UiPopupType popupType;

    /// <summary>Whether music and sounds are ducked while the popup is open.</summary>
    public bool isNeedMuteSounds = true;

    /// <summary>Whether the popup below is hidden, and the blur is kept while other popups stay open.</summary>
    public bool isSupportOverlay = true;

    /// <summary>The sound played when the popup opens.</summary>
    public string? openSfxPath;

    public Button? closeButton;
    public string? closeButtonSfxPath;

    /// <summary>Labels that get the outline.</summary>
    public List<Label> outlineLabels = [];

    public TextStyle? outlineMaterial;

    /// <summary>The full-screen backdrop, drawn with the blur material.</summary>
    public Image? blurImage;

    public UiPopupType PopupType => popupType;

    static DynamicSettings BlurSettings => DynamicSettings.Instance;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        var below = isSupportOverlay ? UiManager.Instance.ActivePopups.LastOrDefault() : null;
        if (below is not null)
            HideBelow(below);
        if (blurImage is not null)
            blurImage.Material = blurImage.Material!.Copy();
        foreach (var label in outlineLabels)
            label.Style = outlineMaterial;
    }

    public override void ShowTweenData(bool immediately, float delay)
    {
        base.ShowTweenData(immediately, delay);
        BlurBackdrop();
    }

    public override void HideTweenData(bool immediately, float delay)
    {
        base.HideTweenData(immediately, delay);
        if (!isSupportOverlay || UiManager.Instance.ActivePopups.Count == 1)
            ClearBackdrop();
    }

    /// <summary>Hides the popup without the close button's sound.</summary>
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
        AudioManager.PlayIfNamed(openSfxPath);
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
        AudioManager.PlayIfNamed(closeButtonSfxPath);
        Hide();
    }

    /// <summary>Pauses the game until the popup has hidden. Call it after <see cref="Initialize"/> has stored the callbacks.</summary>
    protected void PauseGameWhileOpen()
    {
        GameManager.Instance.PauseGame(true, this);
        uiControlCallbacksInfo.afterHideCallback += _ => GameManager.Instance.PauseGame(false, this);
    }

    void ChangeVolumes(float volume)
    {
        if (!isNeedMuteSounds || AudioManager.InstanceIfExist is not { } audio)
            return;

        audio.ChangeMusicVolume(this, volume, MutingTime);
        audio.ChangeSfxVolume(this, volume, MutingTime);
    }

    /// <summary>Disables the canvas of the popup below until this one has hidden.</summary>
    void HideBelow(BasePopup below)
    {
        var canvas = below.Get<Canvas>();
        canvas.Enabled = false;
        uiControlCallbacksInfo.afterHideCallback += _ =>
        {
            if (!below.IsAlive())
                return;

            // Two blurred backdrops drawn together would darken the screen for a frame.
            Get<Canvas>().Enabled = false;
            canvas.Enabled = true;
        };
    }

    void BlurBackdrop()
    {
        if (blurImage?.Material is { } material)
            TweenBlur(new Sequence(), material,
                BlurSettings.EndBlurValue, BlurSettings.EndBlurAditiveColor, BlurSettings.EndBlurMultiplayerColor, ShowDuration);
    }

    void ClearBackdrop()
    {
        if (blurImage?.Material is { } material)
            TweenBlur(new Sequence().Wait(HideDuration - ClearingTime), material,
                BlurSettings.StarBlurValue, BlurSettings.StartBlurAditiveColor, BlurSettings.StartBlurMultiplayerColor, ClearingTime);
    }

    void TweenBlur(Sequence sequence, Material material, float blur, Color added, Color multiplied, float duration) => sequence
        .Append(material.FloatTo(Blur, blur, duration))
        .Join(material.ColorTo(AdditiveColor, added, duration))
        .Join(material.ColorTo(MultiplyColor, multiplied, duration))
        .Unscaled().WithTarget(blurImage);
}
