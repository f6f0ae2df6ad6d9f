/*
 * Create takes an idle product from the pool or, failing that, instantiates the template and
 * listens to the new product's events. Through these events a returned product is kept or
 * destroyed, and a destroyed one leaves the pool. The static methods work on the factory held in
 * instance, so one must have been created and still be alive.
 */
using Engine;

namespace Modules.Story;

/// <summary>Makes products from templates by their names and reuses returned ones. The factory created last serves its product type.</summary>
public class Factory<T> : Component where T : class
{
    static readonly Static<Factory<T>?> instance = new(() => null);

    readonly ProductPool<T> pool = new();

    public FactoryTemplateCollection<T> templateCollection = null!;

    /// <summary>Keeps returned products instead of destroying them.</summary>
    public bool usePool = true;

    public int layer;

    static Factory<T> Instance => instance.Value.IsAlive()
        ? instance.Value
        : throw new InvalidOperationException($"No loaded scene has a factory of {typeof(T).Name}.");

    /// <exception cref="KeyNotFoundException">The collection has no template of that name.</exception>
    public static T? Create(string key)
    {
        var factory = Instance;
        var reused = factory.usePool ? factory.pool.Reuse(key) : null;
        return (reused ?? factory.InstantiateTemplate(key)) as T;
    }

    public static void ReturnAllProducts()
    {
        // Loops over a snapshot, because with usePool off a return destroys the product, which can
        // remove it from the pool's list meanwhile.
        foreach (var product in Instance.pool.Products.ToList())
            product.ReturnToFactory();
    }

    protected override void OnCreated() => instance.Value = this;

    FactoryProduct<T> InstantiateTemplate(string key)
    {
        var template = templateCollection.GetTemplate(key)
            ?? throw new InvalidOperationException($"The {typeof(T).Name} template '{key}' did not load.");
        var product = pool.Make(template, Transform);
        // Subscribed here and not on reuse: a reused product keeps its handlers, and a second
        // subscription would run them twice.
        product.ProductDestroyed += OnProductDestroyed;
        product.ProductReturned += OnProductReturned;
        return product;
    }

    void OnProductReturned(FactoryProduct<T> product)
    {
        if (usePool)
            pool.Keep(product, Transform);
        else
            product.Owner.Destroy();
    }

    void OnProductDestroyed(FactoryProduct<T> product) => pool.Remove(product);
}
