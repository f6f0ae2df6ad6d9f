using Engine;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>A plain offer to try a lost level again, without start boosters. Closing it leaves the level.</summary>
public class Match3LosePopup : BasePopup, IClosable
{
    /// <summary>Its "%" is replaced by the level's number.</summary>
    public Label levelText = null!;

    public UiTargets targets = null!;
    public Button startLevelButton = null!;
    public string? startLevelButtonSfxPath;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        AudioManager.Instance.PlayMusic(MenuScreen.Theme);
        targets.Init(TarvoMatch3ExternalManager.GetNonEditorLevelData()?.Targets ?? []);
        levelText.FillIn(StatisticsManager.GetLevelNumber());
    }

    public void Close(bool immediately) => GameManager.Instance.StopMatch3(isClose: true);

    [SceneBuilder(ScenesNames.UiPopups.Match3LosePopup)]
    internal static void Build()
    {
        var (popup, panel) = Popups.Add<Match3LosePopup>("ui.startmatch3.title", width: 900, UiPopupType.Match3Lose);
        popup.levelText = panel.TitleLabel();
        popup.targets = panel.AddGoals(760);
        popup.startLevelButton = panel.AddButton(ButtonColor.Green, "ui.startmatch3.retry", 480);
        popup.startLevelButtonSfxPath = Sounds.Click;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        startLevelButton.Clicked += StartLevelButton_OnClick;
    }

    protected override void OnDisabled()
    {
        startLevelButton.Clicked -= StartLevelButton_OnClick;
        base.OnDisabled();
    }

    protected override void CloseButton_OnClick()
    {
        AudioManager.PlayIfNamed(closeButtonSfxPath);
        Close(immediately: false);
    }

    void StartLevelButton_OnClick()
    {
        AudioManager.PlayIfNamed(startLevelButtonSfxPath);
        GameManager.Instance.StartMatch3();
    }
}
