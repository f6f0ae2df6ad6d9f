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
    public Button? helpButton;
    public string? helpButtonSfxPath;
    public Button? aboutButton;
    public string? aboutButtonSfxPath;
    public Button? quitButton;
    public string? quitButtonSfxPath;

    /// <summary>Follows when the popup has gone after a press on its quit button.</summary>
    public Action? quitCallback;

    bool isMusicMuted;
    bool isSfxMuted;
    bool isNotifyEnabled;

    /// <summary>Opened from the bar it pauses the game. Where nothing can be left it offers no way out.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        quitButton?.Owner.SetActive(settings is not (MenuScreen or BottomBar { CanQuit: false }));
        ReadSwitches();
        if (settings is not BottomBar)
            return;

        GameManager.Instance.PauseGame(true, this);
        this.uiControlCallbacksInfo.afterHideCallback += _ => GameManager.Instance.PauseGame(false, this);
    }

    public void Close(bool immediately) => Quit(immediately);

    protected override void OnCreated()
    {
        soundButton.ButtonEvent += SoundButton_OnClick;
        musicButton.ButtonEvent += MusicButton_OnClick;
        notifyButton.ButtonEvent += NotifyButton_OnClick;
        quitButton?.Clicked += QuitButton_OnClick;
        helpButton?.Clicked += LanguageButton_OnClick;
        aboutButton?.Clicked += AboutButton_OnClick;
        ReadSwitches();
    }

    void ReadSwitches()
    {
        isMusicMuted = AudioManager.Instance.MuteMusic;
        isSfxMuted = AudioManager.Instance.MuteSfx;
        isNotifyEnabled = NotificationManager.Instance.IsEnableNotification;
        musicButton.SetState(!isMusicMuted);
        soundButton.SetState(!isSfxMuted);
        notifyButton.SetState(isNotifyEnabled);
    }

    void SoundButton_OnClick()
    {
        isSfxMuted = !isSfxMuted;
        soundButton.SetState(!isSfxMuted);
        AudioManager.Instance.MuteSfx = isSfxMuted;
        AudioManager.PlayButtonSfx(soundButtonSfxPath);
    }

    void MusicButton_OnClick()
    {
        isMusicMuted = !isMusicMuted;
        musicButton.SetState(!isMusicMuted);
        AudioManager.Instance.MuteMusic = isMusicMuted;
        AudioManager.PlayButtonSfx(musicButtonSfxPath);
    }

    void NotifyButton_OnClick()
    {
        isNotifyEnabled = !isNotifyEnabled;
        NotificationManager.Instance.IsEnableNotification = isNotifyEnabled;
        notifyButton.SetState(isNotifyEnabled);
        AudioManager.PlayButtonSfx(notifyButtonSfxPath);
    }

    void LanguageButton_OnClick() => AudioManager.PlayButtonSfx(helpButtonSfxPath);

    void AboutButton_OnClick()
    {
        AudioManager.PlayButtonSfx(aboutButtonSfxPath);
        UiManager.Instance.ShowPopup(ScenesNames.UiPopups.AboutPopupScene);
    }

    void QuitButton_OnClick()
    {
        AudioManager.PlayButtonSfx(quitButtonSfxPath);
        uiControlCallbacksInfo.afterHideCallback += _ => quitCallback?.Invoke();
        CloseButton_OnClick();
    }
}
