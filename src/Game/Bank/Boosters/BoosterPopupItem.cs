using Engine.Drawing;
using Engine.Interface;
using Engine.Localization;
using Engine.Text;
using Modules.Match3;

namespace Quenlith;

/// <summary>One pack of a tool in the tool's shop.</summary>
public class BoosterPopupItem : UiControl
{
    public Button buyButton = null!;
    public string? buyButtonSfxPath;
    public Image itemIconImage = null!;
    public Label boostersCount = null!;
    public Label boostersCost = null!;
    public Image saleImage = null!;
    public Label saleLabel = null!;

    /// <summary>The badges of a small, a middle and a large sale.</summary>
    public List<Sprite?> saleTextBacks = [];

    public TextStyle? outlineMaterial;

    InLevelBoosterType currentBoosterType;
    ProductsPacksType packsType;

    public event Action<BoosterPopupItem>? OnBoughtSuccess;

    public ProductEntities CurrentPack => field ??= StatisticsManager.Instance.GetInLevelBoostersPack(packsType, currentBoosterType)!;

    public int BoostersCount => CurrentPack.TotalCount;

    public void Initialize(InLevelBoosterType boosterType, ProductsPacksType packSize)
    {
        currentBoosterType = boosterType;
        packsType = packSize;
        Owner.Name = CurrentPack.ProductID;
        boostersCount.Text = $"×{BoostersCount}";
        boostersCost.Style = outlineMaterial;
        boostersCost.SetNumber(CurrentPack.Cost);
        itemIconImage.Sprite = CurrentPack.ProductIconSprite;
        ShowSale(CurrentPack.FakeSale);
    }

    public void SendAnalyticsEvent() => AnalyticsManager.Instance.SendBoosterOfferEvent(AnalyticsKeys.EventNames.AddInlvlBoosters, CurrentPack);

    protected override void OnEnabled() => buyButton.Clicked += BuyButton_OnClick;

    protected override void OnDisabled() => buyButton.Clicked -= BuyButton_OnClick;

    void ShowSale(int percent)
    {
        saleImage.Owner.SetActive(percent != 0);
        saleLabel.Text = string.Format(Texts.Find("ui.shop.sale")!, percent);
        saleImage.Sprite = percent switch
        {
            30 => saleTextBacks[0],
            40 or 42 or 45 => saleTextBacks[1],
            48 => saleTextBacks[2],
            _ => saleImage.Sprite,
        };
    }

    void BuyButton_OnClick()
    {
        AudioManager.PlayIfNamed(buyButtonSfxPath);
        SendAnalyticsEvent();
        CurrentPack.BuyOrOpenBank(() => OnBoughtSuccess?.Invoke(this));
    }
}
