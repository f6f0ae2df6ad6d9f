using Engine.Formats;

namespace Engine.Animation;

/// <summary>A set of parts for a skeleton, by slot and name. Skins can be put together from others.</summary>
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

    /// <summary>The places that it fills.</summary>
    public IReadOnlyCollection<(int Slot, string Name)> Entries => attachments.Keys;

    /// <summary>Takes over all parts of another skin, in the place of those that it has there.</summary>
    public void Add(Skin other)
    {
        foreach (var (place, attachment) in other.attachments)
            attachments[place] = attachment;
    }

    /// <summary>Takes over the parts of another skin for the places where it has none.</summary>
    public void FillGaps(Skin other)
    {
        foreach (var (place, attachment) in other.attachments)
            attachments.TryAdd(place, attachment);
    }

    /// <summary>Takes out what it has in every place that another skin fills.</summary>
    public void Remove(Skin other)
    {
        foreach (var place in other.attachments.Keys)
            attachments.Remove(place);
    }

    public bool Remove(int slot, string name) => attachments.Remove((slot, name));

    /// <summary>Announces the textures of all its parts.</summary>
    public void QueuePreload()
    {
        foreach (var attachment in attachments.Values.SelectMany(layers => layers))
            attachment.Sprite?.Texture.QueuePreload();
    }

    internal Attachment[]? Find(int slot, string name) => attachments.GetValueOrDefault((slot, name));
}
