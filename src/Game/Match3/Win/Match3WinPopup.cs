using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Gives the player her star. Closing it leaves the level.</summary>
public class Match3WinPopup : UiSkippingPopup, IClosable
{
    /// <summary>The texts "ui.win.body.1" and on, which the levels take in turn.</summary>
    const int PraiseCount = 9;

    /// <summary>Its "%" is replaced by the number of the level that was won.</summary>
    public Label levelText = null!;

    public LocalizedLabel praise = null!;

    /// <summary>Shown when the win has put gems into the moneybox.</summary>
    public RectTransform moneyboxLine = null!;

    public Label moneyboxGems = null!;

    /// <summary>Takes the place of the level's music, which has stopped at the win.</summary>
    public string music = "";

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        var level = StatisticsManager.GetLevelCompletedNumber();
        levelText.FillIn(level);
        praise.Term = $"ui.win.body.{Math.Max(level - 1, 0) % PraiseCount + 1}";
        ShowMoneybox(level);
        AudioManager.Instance.PlayMusic(music);
    }

    public void Close(bool immediately)
    {
        Quit(immediately);
        GameManager.Instance.StopMatch3(isClose: false);
    }

    /// <summary>The first win that fills it explains it.</summary>
    void ShowMoneybox(int level)
    {
        var moneybox = MoneyboxManager.Instance;
        moneyboxLine.Owner.SetActive(moneybox.LastReward > 0);
        moneyboxGems.Text = $"+{moneybox.LastReward}";
        if (level == moneybox.openLevel)
            praise.Term = "ui.win.firstmoneybox";
    }

    protected override void CloseButton_OnClick()
    {
        closeButton!.Clicked -= CloseButton_OnClick;
        Close(immediately: false);
    }
}
