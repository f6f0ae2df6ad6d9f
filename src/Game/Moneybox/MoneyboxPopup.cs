using System.Numerics;
using Engine.Drawing;
using Engine.Text;

namespace Quenlith;

/// <summary>Shows how full the moneybox is, and follows its value.</summary>
public class MoneyboxPopup : BasePopup, IClosable
{
    public UiMoneyboxPopupItem moneyboxItem = null!;
    public Label valueLabel = null!;

    /// <summary>Stretches over as much of its parent as the box is full.</summary>
    public Image gauge = null!;

    public static MoneyboxPopupState MoneyboxItemState
    {
        get
        {
            var manager = MoneyboxManager.Instance;
            if (!manager.IsMoneyboxBuyAvailable)
                return MoneyboxPopupState.FilledNotEnough;

            return MoneyboxManager.MoneyboxValue < manager.MoneyboxCapacity ? MoneyboxPopupState.FilledEnough : MoneyboxPopupState.FilledMax;
        }
    }

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        var item = MoneyboxManager.Instance.moneybox.ShopItemID;
        moneyboxItem.Initialize(ShopManager.Instance.shopItems.Find(other => other.ShopItemID == item));
    }

    public override void Show(bool immediately, float delay)
    {
        base.Show(immediately, delay);
        Moneybox_OnValueChanged(MoneyboxManager.MoneyboxValue);
    }

    public void Close(bool immediately) => Quit(immediately);

    public void Moneybox_OnValueChanged(int value)
    {
        var capacity = MoneyboxManager.Instance.MoneyboxCapacity;
        moneyboxItem.SetState(MoneyboxItemState);
        valueLabel.Text = $"{value} / {capacity}";
        gauge.Enabled = value > 0;
        gauge.RectTransform.AnchorMax = new Vector2((float)value / capacity, 1);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Moneybox.OnValueChanged += Moneybox_OnValueChanged;
    }

    protected override void OnDisabled()
    {
        Moneybox.OnValueChanged -= Moneybox_OnValueChanged;
        base.OnDisabled();
    }
}
