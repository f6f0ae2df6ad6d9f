using Engine;
using Engine.Interface;

namespace Quenlith;

/// <summary>Stands beside a buy button and tells at each press whether its pack can be paid for.</summary>
public class CurencyClickSound : Component
{
    /// <summary>The one on the same object, if none is set.</summary>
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
