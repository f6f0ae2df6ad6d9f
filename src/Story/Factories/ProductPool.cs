using Engine;

namespace Modules.Story;

/// <summary>Every product that one factory has made, in use or waiting below the factory's object to be used again.</summary>
public sealed class ProductPool<T> where T : class
{
    readonly List<FactoryProduct<T>> products = [];

    public IReadOnlyList<FactoryProduct<T>> Products => products;

    /// <summary>Returns the first idle product of that template, or null.</summary>
    public FactoryProduct<T>? Reuse(string key)
    {
        var product = products.Find(product => !product.IsInUse && product.Type == key);
        product?.IsInUse = true;
        product?.Owner.SetActive(true);
        return product;
    }

    /// <summary>Creates a new copy of a template, with the template's name.</summary>
    public FactoryProduct<T> Make(FactoryProduct<T> template, Transform parent)
    {
        var product = template.Instantiate(parent);
        product.Owner.Name = template.Type;
        product.IsInUse = true;
        products.Add(product);
        return product;
    }

    /// <summary>Stores a returned product for reuse.</summary>
    public void Keep(FactoryProduct<T> product, Transform parent)
    {
        product.IsInUse = false;
        product.Transform.SetParent(parent);
        product.Owner.SetActive(false);
    }

    public void Remove(FactoryProduct<T> product) => products.Remove(product);
}
