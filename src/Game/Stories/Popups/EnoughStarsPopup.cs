using Engine.Interface;
using Quenlith.Match3;

namespace Quenlith.Story;

/// <summary>Explains what stars are for, and offers the next level to earn one. The game pauses meanwhile.</summary>
public class EnoughStarsPopup : BasePopup, IClosable
{
    public Button playButton = null!;
    public string? playButtonSfxPath;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        PauseGameWhileOpen();
    }

    public void Close(bool immediately) => Quit(immediately);

    protected override void OnCreated() => playButton.Clicked += PlayButton_OnClick;

    void PlayButton_OnClick()
    {
        AudioManager.PlayIfNamed(playButtonSfxPath);
        uiControlCallbacksInfo.afterHideCallback += _ => UiManager.Instance.ShowPopup(NextLevel.PopupScene, SceneShowType.Additive, this);
        Quit(immediately: false);
    }
}
