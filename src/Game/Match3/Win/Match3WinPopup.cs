using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Match3;

/// <summary>Gives the player her star. Closing it leaves the level.</summary>
public class Match3WinPopup : UiSkippingPopup, IClosable
{
    /// <summary>Its "%" is replaced by the number of the level that was won.</summary>
    public Label levelText = null!;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        levelText.FillIn(StatisticsManager.GetLevelCompletedNumber());
    }

    public void Close(bool immediately)
    {
        Quit(immediately);
        GameManager.Instance.StopMatch3(isClose: false);
    }

    protected override void CloseButton_OnClick()
    {
        closeButton!.Clicked -= CloseButton_OnClick;
        Close(immediately: false);
    }
}
