using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Quenlith;

/// <summary>A plain cell for any pack, with its sale written out. Not used by the game.</summary>
public class InGameBoosterCell : Component
{
    public const string SaleString = "Скидка";

    public Image boosterImage = null!;
    public Label boosterCountLabel = null!;
    public Label currencyLabel = null!;
    public Label saleLabel = null!;
    public Button buyButton = null!;

    ProductEntities? cachedProductEntities;
    Action? finishCallback;

    /// <summary>The callback follows a successful purchase.</summary>
    public void Initialize(ProductEntities pack, Action? finishCallback)
    {
        cachedProductEntities = pack;
        this.finishCallback = finishCallback;
        boosterCountLabel.SetNumber(pack.TotalCount);
        currencyLabel.SetNumber(pack.Cost);
        saleLabel.Text = pack.FakeSale > 0 ? $"{SaleString} {pack.FakeSale}%" : "";
        boosterImage.Sprite = pack.ProductIconSprite;
    }

    protected override void OnEnabled() => buyButton.Clicked += BuyButton_OnClick;

    protected override void OnDisabled() => buyButton.Clicked -= BuyButton_OnClick;

    void BuyButton_OnClick() => cachedProductEntities?.BuyOrOpenBank(finishCallback);
}
