using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Quenlith;

/// <summary>
/// Base of all popups, each a scene of its own. While it is open, the popup below isn't drawn and what is left behind it is
/// blurred.
/// </summary>
public partial class BasePopup : UiControl
{
    /// <summary>Seconds in which music and sounds step back and return.</summary>
    const float MutingTime = 1;

    public UiPopupType popupType;

    /// <summary>Music and sounds step back while it is open.</summary>
    public bool isNeedMuteSounds = true;

    /// <summary>Hides the popup below, and leaves the picture behind blurred for it.</summary>
    public bool isSupportOverlay = true;

    /// <summary>Heard as it comes in.</summary>
    public string? openSfxPath;

    public Button? closeButton;
    public string? closeButtonSfxPath;

    /// <summary>Labels that get the outline.</summary>
    public List<Label> outlineLabels = [];

    public TextStyle? outlineMaterial;

    public UiPopupType PopupType => popupType;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        var below = isSupportOverlay ? UiManager.Instance.ActivePopups.LastOrDefault() : null;
        if (below is not null)
            Replace(below);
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

    /// <summary>Call it after <see cref="Initialize"/> has taken in the callbacks.</summary>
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

    /// <summary>Takes the place of the popup below until this one has gone.</summary>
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
        };
    }
}
