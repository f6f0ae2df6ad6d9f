using Engine;

namespace Quenlith.Tests.Progress;

public class SettingsCopyTest : GameTest
{
    [Fact]
    public void AnAssetWithItsValuesInPropertiesOrConstructorArgumentsIsCopiedWhole()
    {
        var pack = new ProductEntities { ProductID = "moves", Cost = 9, Products = [new AddMovesBonus(5)], Name = "offer" };
        var list = new ProductPackData(pack);

        var packCopy = pack.Copy();
        var listCopy = list.Copy();

        Assert.Equal(("moves", 9, 5, "offer"), (packCopy.ProductID, packCopy.Cost, packCopy.TotalCount, packCopy.Name));
        Assert.NotEqual(pack.Id, packCopy.Id);
        Assert.NotSame(list.ProductsData, listCopy.ProductsData);
        Assert.Same(pack, Assert.Single(listCopy.ProductsData));
    }
}
