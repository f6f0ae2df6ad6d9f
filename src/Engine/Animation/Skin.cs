using Engine.Formats;

namespace Engine.Animation;

/// <summary>A set of attachments for a skeleton, by slot and name. Skins can be combined.</summary>
public sealed class Skin(string name)
{
    readonly Dictionary<(int Slot, string Name), Attachment[]> attachments = [];

    internal Skin(SkeletonData skeleton, SkinRecord record) : this(record.name)
    {
        foreach (var parts in record.attachments.GroupBy(part => (part.slot, part.name)))
        {
            var slot = skeleton.Require(skeleton.FindSlot(parts.Key.slot), "slot", parts.Key.slot);
            attachments[(slot, parts.Key.name)] = [.. parts.Select(part => new Attachment(skeleton, part))];
        }
    }

    public string Name => name;

    /// <summary>The slot and name of each of its attachments.</summary>
    public IReadOnlyCollection<(int Slot, string Name)> Entries => attachments.Keys;

    /// <summary>Adds all attachments of another skin, overwriting those with the same slot and name.</summary>
    public void Add(Skin other)
    {
        foreach (var (key, attachment) in other.attachments)
            attachments[key] = attachment;
    }

    /// <summary>Adds the attachments of another skin that this one lacks.</summary>
    public void FillGaps(Skin other)
    {
        foreach (var (key, attachment) in other.attachments)
            attachments.TryAdd(key, attachment);
    }

    /// <summary>Removes every attachment whose slot and name the other skin also has.</summary>
    public void Remove(Skin other)
    {
        foreach (var key in other.attachments.Keys)
            attachments.Remove(key);
    }

    public bool Remove(int slot, string name) => attachments.Remove((slot, name));

    /// <summary>Queues the textures of all its attachments for preloading.</summary>
    public void QueuePreload()
    {
        foreach (var attachment in attachments.Values.SelectMany(layers => layers))
            attachment.Sprite?.Texture.QueuePreload();
    }

    internal Attachment[]? Find(int slot, string name) => attachments.GetValueOrDefault((slot, name));
}
