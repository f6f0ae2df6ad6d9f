using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Match3;

namespace Quenlith;

/// <summary>Sells the pack of one start booster. It is opened with the booster's type as its settings.</summary>
public class BuyInitialBoostersPopup : BaseBuyPopup, IClosable
{
    public Image iconImage = null!;
    public Label countText = null!;
    public Label costText = null!;
    public LocalizedLabel nameLabel = null!;
    public LocalizedLabel descriptionLabel = null!;
    public Button buyButton = null!;
    public string? buyButtonSfxPath;

    ProductEntities productPack = null!;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        var type = (InitialBoosterType)settings!;
        productPack = StatisticsManager.Instance.GetInitialBoostersPack(type)!;
        countText.Text = $"×{productPack.Products[0].Count}";
        costText.SetNumber(productPack.Cost);
        iconImage.Sprite = BoosterIcons.Of(type);
        nameLabel.Term = $"ui.booster.{type}.name";
        descriptionLabel.Term = $"ui.booster.{type}.body";
    }

    public void Close(bool immediately) => Quit(immediately);

    public void SendAnalyticsEvent() => AnalyticsManager.Instance.SendBoosterOfferEvent(AnalyticsKeys.EventNames.AddInitialBoosters, productPack);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        buyButton.Clicked += BuyButton_OnClick;
    }

    protected override void OnDisabled()
    {
        buyButton.Clicked -= BuyButton_OnClick;
        base.OnDisabled();
    }

    void BuyButton_OnClick()
    {
        AudioManager.PlayIfNamed(buyButtonSfxPath);
        SendAnalyticsEvent();
        productPack.BuyOrOpenBank(Hide);
    }
}
