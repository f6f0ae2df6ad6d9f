namespace Quenlith;

/// <summary>The moneybox as a cell of the bank: its store item empties it.</summary>
public class UiMoneyboxPopupItem : UiBankItem
{
    public List<MoneyboxItemInfo> headerInfoList = [];

    public bool IsButtonActive
    {
        get => buyButton.Owner.IsActiveSelf;
        set => buyButton.Owner.SetActive(value);
    }

    public void SetState(MoneyboxPopupState state)
    {
        headLabel.Text = headerInfoList.Find(info => info.state == state)?.headerText ?? "";
        IsButtonActive = state != MoneyboxPopupState.FilledNotEnough;
    }

    /// <summary>The popup shows the gems itself.</summary>
    protected override void ShowContents(ShopItem item) { }
}
