namespace Quenlith;

/// <summary>A list of packs in the order in which they are offered.</summary>
public sealed class ProductPackData(params ProductEntities[] productsData) : Engine.Asset
{
    public IReadOnlyList<ProductEntities> ProductsData => productsData;
}
