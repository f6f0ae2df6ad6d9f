namespace Engine.Drawing;

/// <summary>
/// Textures that will soon be drawn. They are decoded on other threads, as many at a time as the memory allows, and the window
/// uploads a few in each frame, so that the frame that first draws them isn't a slow one. Without a window nothing is preloaded.
/// </summary>
public static class TexturePreloads
{
    /// <summary>The memory budget until a window sets one.</summary>
    const long FirstAllowance = 112 << 20;

    /// <summary>A texture in the queue; its task is null until its decoding begins.</summary>
    sealed class Preload(Texture texture)
    {
        internal Texture Texture => texture;

        internal Task? Decoding { get; set; }
    }

    static readonly Static<List<Preload>> queue = new(() => []);
    static readonly Static<long> allowance = new(() => FirstAllowance);
    static readonly Static<HashSet<Texture>?> preferred = new(() => null);
    static readonly Static<Func<bool>> isScreenCovered = new(() => () => true);

    /// <summary>False without a window, where looking for textures to preload would be wasted work.</summary>
    public static bool IsEnabled => !GameLoop.WaitsForLoads;

    public static bool AllDone => queue.Value.Count == 0;

    /// <summary>
    /// Tells whether a transition hides the screen, so that uploads may take longer frames to end it sooner. The game sets it; until
    /// then, it is starting, and the answer is yes.
    /// </summary>
    public static Func<bool> IsScreenCovered
    {
        get => isScreenCovered.Value;
        set => isScreenCovered.Value = value;
    }

    /// <summary>The first texture in the queue that can be uploaded; null if none is ready.</summary>
    public static Texture? NextDecoded => queue.Value.Find(static preload => preload.Decoding is { IsCompleted: true })?.Texture;

    /// <summary>The memory of the pictures that are being decoded or wait for their upload.</summary>
    public static long DecodingBytes
    {
        get
        {
            var bytes = 0L;
            foreach (var preload in queue.Value)
                bytes += preload.Decoding is null ? 0 : preload.Texture.LevelsBytes;
            return bytes;
        }
    }

    /// <summary>Adds up a size of all textures in the queue.</summary>
    public static long Sum(Func<Texture, long> bytesOf)
    {
        var bytes = 0L;
        foreach (var preload in queue.Value)
            bytes += bytesOf(preload.Texture);
        return bytes;
    }

    public static bool IsPending(Texture texture) => IndexOf(texture) >= 0;

    /// <summary>Sets the limit of <see cref="DecodingBytes"/>, and starts what fits, but at least one texture.</summary>
    public static void Allow(long bytes)
    {
        allowance.Value = bytes;
        StartDecoding(atLeastOne: true);
    }

    /// <summary>For a texture that is complete, or needed before its turn.</summary>
    public static void Remove(Texture texture)
    {
        if (IndexOf(texture) is >= 0 and var index)
            queue.Value.RemoveAt(index);
    }

    /// <summary>Returns the textures that the action asks for, which from now on go before all others in the queue.</summary>
    public static IReadOnlySet<Texture> Prefer(Action action)
    {
        HashSet<Texture> textures = [];
        preferred.Value = textures;
        try
        {
            action();
        }
        finally
        {
            preferred.Value = null;
        }

        queue.Value = [.. queue.Value.OrderByDescending(preload => textures.Contains(preload.Texture))];
        return textures;
    }

    public static void Add(Texture texture)
    {
        preferred.Value?.Add(texture);
        if (IsPending(texture))
            return;

        queue.Value.Add(new Preload(texture));
        StartDecoding(atLeastOne: false);
    }

    /// <summary>Queues the textures of all sprites in a resource folder.</summary>
    public static void AddFolder(string folder)
    {
        if (IsEnabled)
            Resources.LoadAll<Sprite>(folder).ForEach(sprite => sprite.Texture.QueuePreload());
    }

    static void StartDecoding(bool atLeastOne)
    {
        var bytes = DecodingBytes;
        foreach (var preload in queue.Value)
        {
            if (preload.Decoding is not null)
                continue;
            if ((bytes > 0 || !atLeastOne) && bytes + preload.Texture.LevelsBytes > allowance.Value)
                return;

            bytes += preload.Texture.LevelsBytes;
            preload.Decoding = Task.Run(preload.Texture.Preload);
        }
    }

    static int IndexOf(Texture texture)
    {
        for (var i = 0; i < queue.Value.Count; i++)
            if (queue.Value[i].Texture == texture)
                return i;
        return -1;
    }
}
