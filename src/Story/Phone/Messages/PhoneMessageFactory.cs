/*
 * Hands out message items by type name through a static reference to the component that was
 * created last. A returned item in the pool is taken first; only if there is none is a new one
 * made from a template.
 */
using Engine;

namespace Modules.Story;

/// <summary>Makes the items of the phone's conversation and reuses returned ones.</summary>
public class PhoneMessageFactory : Component
{
    static readonly Static<PhoneMessageFactory?> instance = new(() => null);

    readonly ProductPool<MessageItem> pool = new();

    /// <summary>One for each <see cref="PhoneMessageType"/>, named after it.</summary>
    public List<MessageItem> templates = [];

    public static MessageItem? Create(PhoneMessageType type)
    {
        var factory = instance.Value ?? throw new InvalidOperationException("No loaded scene has a factory of phone messages.");
        return (factory.pool.Reuse(type.ToString()) ?? factory.Instantiate(type.ToString())) as MessageItem;
    }

    protected override void OnCreated() => instance.Value = this;

    FactoryProduct<MessageItem> Instantiate(string name)
    {
        // First throws if no template has this name.
        var item = pool.Make(templates.First(template => template.Type == name), Transform);
        // The handlers are attached once, when the item is made; attaching them again on reuse
        // would run them twice.
        item.ProductDestroyed += pool.Remove;
        item.ProductReturned += returned => pool.Keep(returned, Transform);
        return item;
    }
}
