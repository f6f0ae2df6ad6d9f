using Engine.Interface;
using Engine.Text;

namespace Quenlith;

/// <summary>The player's switches, the buttons to the text size and about popups, and a quit button.</summary>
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

    public LocalizedLabel? quitLabel;

    /// <summary>Runs after the popup has hidden, if its quit button was pressed.</summary>
    public Action? quitCallback;

    SettingSwitch[] switches = [];

    /// <summary>Pauses the game when the story's bottom bar opened it. The quit button is hidden where there is nothing to quit.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        quitButton?.Owner.SetActive(settings is not (MenuScreen or BottomBar { CanQuit: false }));
        Array.ForEach(switches, toggle => toggle.Read());
        if (settings is BottomBar)
            PauseGameWhileOpen();
    }

    /// <summary>Makes the quit button lead back to the menu, or out of the game, and say so.</summary>
    public void SetExit(bool toMenu, Action leave)
    {
        quitLabel?.Term = toMenu ? "ui.settings.menu" : "ui.settings.quit";
        quitCallback = leave;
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
