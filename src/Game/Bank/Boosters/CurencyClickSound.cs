using Engine;
using Engine.Interface;

namespace Quenlith;

/// <summary>A component on a buy button that reports at each press whether the player can afford its pack. Not used by the game.</summary>
public class CurencyClickSound : Component
{
    /// <summary>Defaults to the button on the same object.</summary>
    public Button? button;

    /// <summary>Not raised when stars are missing, only when gems are.</summary>
    public event Action<bool>? OnPressed;

    public ProductEntities? ProductPack { get; set; }

    public Button Button => button ??= Get<Button>();

    protected override void OnCreated() => Button.Clicked += Button_OnClick;

    protected override void OnDestroyed() => button?.Clicked -= Button_OnClick;

    void Button_OnClick()
    {
        if (ProductPack is null)
            return;

        var isAffordable = StatisticsManager.Instance.IsEnoughCoins(ProductPack);
        if (isAffordable || ProductPack.CurrencyType == ProductCurrencyType.Hard)
            OnPressed?.Invoke(isAffordable);
    }
}
