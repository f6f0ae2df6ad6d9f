using Engine;
using Engine.Interface;
using Engine.Text;

namespace Quenlith;

/// <summary>Shows the player's gems. If it has a button, that opens the bank.</summary>
public class GemsBar : Component
{
    public Label gemsCounterLabel = null!;
    public Button? gemsButton;
    public string? currencyBankButtonSfxPath;

    protected override void OnEnabled()
    {
        if (StatisticsManager.InstanceIfExist is { } statistics)
            gemsCounterLabel.SetNumber(statistics.HardCurrency);
        StatisticsManager.OnHardCurrencyCountChanged += gemsCounterLabel.SetNumber;
        gemsButton?.Clicked += GemsButton_OnClick;
    }

    protected override void OnDisabled()
    {
        StatisticsManager.OnHardCurrencyCountChanged -= gemsCounterLabel.SetNumber;
        gemsButton?.Clicked -= GemsButton_OnClick;
    }

    void GemsButton_OnClick()
    {
        BankPopup.Open();
        AudioManager.PlayIfNamed(currencyBankButtonSfxPath);
    }
}
