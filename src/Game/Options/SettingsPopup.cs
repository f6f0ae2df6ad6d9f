using Engine.Interface;

namespace Quenlith;

/// <summary>The player's switches, and the ways out of where the player is.</summary>
public class SettingsPopup : BasePopup, IClosable
{
    public UiOnOffButon soundButton = null!;
    public string? soundButtonSfxPath;
    public UiOnOffButon musicButton = null!;
    public string? musicButtonSfxPath;
    public UiOnOffButon notifyButton = null!;
    public string? notifyButtonSfxPath;
    public UiOnOffButon vibrationButton = null!;
    public string? vibrationButtonSfxPath;
    public Button? textSizeButton;
    public string? textSizeButtonSfxPath;
    public Button? helpButton;
    public string? helpButtonSfxPath;
    public Button? aboutButton;
    public string? aboutButtonSfxPath;
    public Button? quitButton;
    public string? quitButtonSfxPath;

    /// <summary>Follows when the popup has gone after a press on its quit button.</summary>
    public Action? quitCallback;

    SettingSwitch[] switches = [];

    /// <summary>Opened from the bar it pauses the game. Where nothing can be left it offers no way out.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        quitButton?.Owner.SetActive(settings is not (MenuScreen or BottomBar { CanQuit: false }));
        Array.ForEach(switches, toggle => toggle.Read());
        if (settings is not BottomBar)
            return;

        PauseGameWhileOpen();
    }

    public void Close(bool immediately) => Quit(immediately);

    protected override void OnCreated()
    {
        switches =
        [
            SettingSwitch.ForSounds(soundButton, soundButtonSfxPath),
            SettingSwitch.ForMusic(musicButton, musicButtonSfxPath),
            SettingSwitch.ForReminders(notifyButton, notifyButtonSfxPath),
            SettingSwitch.ForVibration(vibrationButton, vibrationButtonSfxPath),
        ];
        Array.ForEach(switches, toggle => toggle.Listen());
        quitButton?.Clicked += QuitButton_OnClick;
        textSizeButton?.Clicked += TextSizeButton_OnClick;
        helpButton?.Clicked += LanguageButton_OnClick;
        aboutButton?.Clicked += AboutButton_OnClick;
    }

    void LanguageButton_OnClick() => AudioManager.PlayIfNamed(helpButtonSfxPath);

    void TextSizeButton_OnClick()
    {
        AudioManager.PlayIfNamed(textSizeButtonSfxPath);
        UiManager.Instance.ShowPopup(ScenesNames.UiPopups.TextSettingsPopupScene);
    }

    void AboutButton_OnClick()
    {
        AudioManager.PlayIfNamed(aboutButtonSfxPath);
        UiManager.Instance.ShowPopup(ScenesNames.UiPopups.AboutPopupScene);
    }

    void QuitButton_OnClick()
    {
        AudioManager.PlayIfNamed(quitButtonSfxPath);
        uiControlCallbacksInfo.afterHideCallback += _ => quitCallback?.Invoke();
        CloseButton_OnClick();
    }
}
