using System.Diagnostics;
using System.Runtime.CompilerServices;
using Engine;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;
using Texture = Engine.Drawing.Texture;

namespace Desktop.Painting;

/// <summary>The textures on the graphics card, uploaded when first drawn. When they exceed the budget, the least recently drawn leave.</summary>
sealed class TextureCache(GraphicsDevice device, RenderTargets targets, EffectLibrary effects) : IDisposable
{
    /// <summary>Leaves a little of 256 MB for the screen's own picture and its copies.</summary>
    const long SmallWindowBudget = 240 << 20;
    const long LargeWindowBudget = 512 << 20;

    /// <summary>Up to this density (a window of 700 x 1250), the full size of a double-density texture is finer than the screen.</summary>
    const float SmallWindowDensity = 0.65f;

    /// <summary>No effect samples more textures than this: that of people has six pages.</summary>
    const int SlotsInUse = 6;

    sealed class Entry(Texture owner)
    {
        /// <summary>Ends the entry: by its own end, or when nobody knows it any more.</summary>
        internal readonly WeakReference<Texture> owner = new(owner);
        internal Texture2D? texture;
        internal int lastDrawn;

        /// <summary>The mip level of the picture that is the largest one on the card.</summary>
        internal int firstLevel;

        internal long Bytes => texture switch
        {
            null => 0,
            RenderTarget2D target => RenderTargets.BytesOf(target),
            _ => PictureLevels.BytesFor(texture.Width, texture.Height),
        };
    }

    /// <summary>Bytes that the textures may take together; null for what suits the window's size.</summary>
    internal long? budget;

    readonly ConditionalWeakTable<Texture, Entry> byTexture = [];
    readonly List<Entry> entries = [];
    readonly List<Texture> unprepared = [];
    readonly Texture2D white = MakeWhite(device);
    int sweeps;

    /// <summary>What the textures take on the graphics card.</summary>
    internal long CardBytes
    {
        get
        {
            var bytes = 0L;
            foreach (var entry in entries)
                bytes += entry.Bytes;
            return bytes;
        }
    }

    /// <summary>What their decoded pictures take in main memory. Waiting preloads count as if all were decoded already.</summary>
    internal long DecodedBytes =>
        TexturePreloads.PendingBytes + byTexture.Where(pair => !TexturePreloads.IsPending(pair.Key)).Sum(pair => pair.Key.DecodedBytes);

    /// <summary>All uploads so far, repeated ones included.</summary>
    internal long UploadedBytes { get; private set; }

    static bool IsWindowSmall => Screen.Density <= SmallWindowDensity;

    /// <summary>The texture as it is drawn from; none is white.</summary>
    internal Texture2D Get(Texture? texture)
    {
        if (texture is null)
            return white;
        if (texture is RenderTexture target)
            return GetTarget(target);

        var entry = EntryOf(texture);
        if (entry.texture is null || texture.HasChanged || entry.firstLevel > FirstLevelOf(texture))
            TakeIn(texture, entry);
        entry.lastDrawn = sweeps;
        return entry.texture!;
    }

    /// <summary>Takes in textures that will soon be drawn, as many as a frame has time for.</summary>
    internal void UploadPreloads()
    {
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < 5 && TexturePreloads.Take() is { } texture)
            Get(texture);
    }

    /// <summary>Decodes what a picture needs for the first time, side by side.</summary>
    internal void Prepare(ReadOnlySpan<DrawCall> calls)
    {
        foreach (ref readonly var call in calls)
            if (call.Texture is { } texture and not RenderTexture && EntryOf(texture).texture is null && !unprepared.Contains(texture))
                unprepared.Add(texture);
        if (unprepared.Count == 0)
            return;

        Parallel.ForEach(unprepared, static texture => texture.Prepare());
        unprepared.Clear();
    }

    /// <summary>The picture that cameras draw into, as sharp as the window. When that changes, what was drawn is kept.</summary>
    internal RenderTarget2D GetTarget(RenderTexture texture)
    {
        var entry = EntryOf(texture);
        var width = (int)MathF.Ceiling(texture.Width * Screen.Density);
        var height = (int)MathF.Ceiling(texture.Height * Screen.Density);
        if (entry.texture is RenderTarget2D old && old.Width == width && old.Height == height)
            return old;

        var target = targets.New(width, height);
        using (var former = entry.texture)
            if (former is not null)
                targets.Fill(target, effects.Plain, new EffectInputs(this, former));
        entry.texture = target;
        return target;
    }

    /// <summary>Frees what belongs to textures that are gone, and makes room.</summary>
    internal void Sweep()
    {
        sweeps++;
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            if (entries[i].owner.TryGetTarget(out var texture) && texture.IsAlive())
                continue;

            Free(entries[i]);
            entries.RemoveAt(i);
            if (texture is not null)
                byTexture.Remove(texture);
        }

        MakeRoom(0);
    }

    public void Dispose()
    {
        foreach (var entry in entries)
            Free(entry);
        white.Dispose();
    }

    static int FirstLevelOf(Texture texture) => IsWindowSmall && texture.Density >= 2 ? 1 : 0;

    /// <summary>Evicts textures until so many bytes more, and the waiting preloads, fit the budget. What is on the screen always stays.</summary>
    void MakeRoom(long bytes)
    {
        var room = (budget ?? (IsWindowSmall ? SmallWindowBudget : LargeWindowBudget)) - bytes - TexturePreloads.PendingBytes;
        while (CardBytes > room && FindLeastRecentlyDrawn() is { } entry)
        {
            Free(entry);
            UnbindAll();
            if (entry.owner.TryGetTarget(out var texture))
                texture.MarkEvicted();
        }
    }

    /// <summary>Among those drawn neither in this frame nor in the last. A render target cannot be loaded again, so it never counts.</summary>
    Entry? FindLeastRecentlyDrawn()
    {
        Entry? oldest = null;
        foreach (var entry in entries)
            if (entry.texture is not (null or RenderTarget2D) && entry.lastDrawn < (oldest?.lastDrawn ?? sweeps - 1))
                oldest = entry;
        return oldest;
    }

    Entry EntryOf(Texture texture)
    {
        if (byTexture.TryGetValue(texture, out var entry))
            return entry;

        byTexture.Add(texture, entry = new Entry(texture));
        entries.Add(entry);
        return entry;
    }

    void TakeIn(Texture texture, Entry entry)
    {
        var levels = texture.TakeLevels();
        entry.firstLevel = Math.Min(FirstLevelOf(texture), levels.Pixels.Count - 1);
        var width = Math.Max(1, levels.Width >> entry.firstLevel);
        var height = Math.Max(1, levels.Height >> entry.firstLevel);
        if (entry.texture is not { } old || (old.Width, old.Height) != (width, height))
        {
            Free(entry);
            MakeRoom(PictureLevels.BytesFor(width, height));
            entry.texture = new Texture2D(device, width, height, true, SurfaceFormat.Color);
        }

        for (var i = entry.firstLevel; i < levels.Pixels.Count; i++)
            entry.texture.SetData(i - entry.firstLevel, null, levels.Pixels[i], 0, levels.Pixels[i].Length);
        UploadedBytes += entry.Bytes;

        // Creating a texture binds it behind the device's back: without this, the next draw of the previous texture shows the new one.
        UnbindAll();
    }

    void UnbindAll()
    {
        for (var slot = 0; slot < SlotsInUse; slot++)
            device.Textures[slot] = null;
    }

    static Texture2D MakeWhite(GraphicsDevice device)
    {
        var white = new Texture2D(device, 1, 1);
        white.SetData([Microsoft.Xna.Framework.Color.White]);
        return white;
    }

    static void Free(Entry entry)
    {
        entry.texture?.Dispose();
        entry.texture = null;
    }
}
