using Engine.Drawing;
using Engine.Interface;

namespace Quenlith;

/// <summary>The player's switches in a bar that slides out over a level, with the way out of the level.</summary>
public class SettingsBar : UiControl
{
    public Button closeButton = null!;
    public string? closeButtonSfxPath;
    public Button openButton = null!;
    public string? openButtonSfxPath;
    public UiOnOffButon soundButton = null!;
    public string? soundButtonSfxPath;
    public UiOnOffButon musicButton = null!;
    public string? musicButtonSfxPath;
    public UiOnOffButon notifyButton = null!;
    public string? notifyButtonSfxPath;
    public Button quitButton = null!;
    public string? quitButtonSfxPath;

    /// <summary>That of the bar itself, without the button that opens it.</summary>
    public CanvasGroup canvasGroup = null!;

    /// <summary>Follows at a press on the quit button.</summary>
    public Action? quitCallback;

    SettingSwitch[] switches = [];

    /// <summary>The bar itself hears of its moves, and nobody else.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        Array.ForEach(switches, toggle => toggle.Read());
        this.uiControlCallbacksInfo.afterShowCallback = _ => canvasGroup.BlocksTouches = closeButton.IsInteractable = true;
        this.uiControlCallbacksInfo.afterHideCallback = _ => openButton.IsInteractable = true;
    }

    protected override void OnCreated()
    {
        switches =
        [
            SettingSwitch.ForSounds(soundButton, soundButtonSfxPath),
            SettingSwitch.ForMusic(musicButton, musicButtonSfxPath),
            SettingSwitch.ForReminders(notifyButton, notifyButtonSfxPath),
        ];
        Initialize(null, default);
    }

    protected override void OnEnabled()
    {
        openButton.Clicked += OpenButton_OnClick;
        closeButton.Clicked += CloseButton_OnClick;
        quitButton.Clicked += QuitButton_OnClick;
        Array.ForEach(switches, toggle => toggle.Listen());
    }

    protected override void OnDisabled()
    {
        openButton.Clicked -= OpenButton_OnClick;
        closeButton.Clicked -= CloseButton_OnClick;
        quitButton.Clicked -= QuitButton_OnClick;
        Array.ForEach(switches, toggle => toggle.StopListening());
    }

    void OpenButton_OnClick()
    {
        openButton.IsInteractable = false;
        Show();
    }

    void CloseButton_OnClick()
    {
        canvasGroup.BlocksTouches = closeButton.IsInteractable = false;
        Hide();
    }

    void QuitButton_OnClick() => quitCallback?.Invoke();
}
