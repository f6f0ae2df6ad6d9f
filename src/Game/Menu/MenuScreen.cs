namespace Quenlith;

/// <summary>The stories to choose from.</summary>
public class MenuScreen : BaseScreen, IClosable
{
    const string Theme = "MainMenuTheme";

    public BottomBar bottomBar = null!;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        bottomBar.Initialize(new BottomBarSettings(), default);
        bottomBar.ShowImmediately();
        AudioManager.Instance.ResetCurrentMusicTime();
    }

    public void Close(bool immediately) =>
        UiManager.Instance.ShowPopup(ScenesNames.UiPopups.QuitGamePopupScene, SceneShowType.Single);

    protected override void OnEnabled() => AudioManager.Instance.PlayMusic(Theme);

    protected override void OnDisabled() => AudioManager.InstanceIfExist?.StopMusic();
}
