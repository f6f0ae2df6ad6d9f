namespace Modules.Assets;

/// <summary>Assets that are used in their order, each when it is loaded.</summary>
public sealed class AssetQueue(int capacity)
{
    readonly List<Asset> queue = new(capacity);

    public AssetQueue() : this(0) { }

    public int Count => queue.Count;

    public bool IsEmpty => queue.Count == 0;

    /// <summary>The first asset is there and loaded.</summary>
    public bool IsReady => !IsEmpty && queue[0].IsLoaded;

    public void Clear() => queue.Clear();

    public void Enqueue(Asset asset) => queue.Add(asset);

    /// <summary>Takes the first asset, or gives none while it isn't loaded.</summary>
    public Asset? Dequeue()
    {
        if (!IsReady)
            return null;

        var first = queue[0];
        queue.RemoveAt(0);
        return first;
    }
}
