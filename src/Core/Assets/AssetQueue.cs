namespace Modules.Assets;

/// <summary>A first-in, first-out queue that hands out an asset only once it is loaded. Not used by the game.</summary>
public sealed class AssetQueue(int capacity)
{
    readonly List<Asset> queue = new(capacity);

    public AssetQueue() : this(0) { }

    public int Count => queue.Count;

    public bool IsEmpty => queue.Count == 0;

    /// <summary>Whether the first asset exists and is loaded.</summary>
    public bool IsReady => !IsEmpty && queue[0].IsLoaded;

    public void Clear() => queue.Clear();

    public void Enqueue(Asset asset) => queue.Add(asset);

    /// <summary>Removes and returns the first asset, or returns null while it isn't loaded.</summary>
    public Asset? Dequeue()
    {
        if (!IsReady)
            return null;

        var first = queue[0];
        queue.RemoveAt(0);
        return first;
    }
}
