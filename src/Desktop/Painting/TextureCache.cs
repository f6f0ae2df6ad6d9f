using System.Diagnostics;
using System.Runtime.CompilerServices;
using Engine;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;
using Texture = Engine.Drawing.Texture;

namespace Desktop.Painting;

/// <summary>The textures on the graphics card, taken in when first drawn. When there are too many, those leave that weren't drawn for long.</summary>
sealed class TextureCache(GraphicsDevice device, RenderTargets targets, EffectLibrary effects) : IDisposable
{
    /// <summary>Sweeps without being drawn after which a texture may have to leave.</summary>
    const int Long = 600;

    /// <summary>No effect samples more textures than this: that of people has six pages.</summary>
    const int SlotsInUse = 6;

    sealed class Entry(Texture owner)
    {
        /// <summary>Ends the entry: by its own end, or when nobody knows it any more.</summary>
        internal readonly WeakReference<Texture> owner = new(owner);
        internal Texture2D? texture;
        internal int lastDrawn;

        /// <summary>Its smaller copies take a third more.</summary>
        internal long Bytes => texture is null or RenderTarget2D ? 0 : texture.Width * texture.Height * 16L / 3;
    }

    /// <summary>Bytes that the textures may take together.</summary>
    internal long room = 512 << 20;

    readonly ConditionalWeakTable<Texture, Entry> byTexture = [];
    readonly List<Entry> entries = [];
    readonly List<Texture> unprepared = [];
    readonly Texture2D white = MakeWhite(device);
    int sweeps;

    /// <summary>The texture as it is drawn from; none is white.</summary>
    internal Texture2D Get(Texture? texture)
    {
        if (texture is null)
            return white;
        if (texture is RenderTexture target)
            return GetTarget(target);

        var entry = EntryOf(texture);
        if (entry.texture is null || texture.HasChanged)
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
        var bytes = 0L;
        Entry? oldest = null;
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            if (entries[i].owner.TryGetTarget(out var texture) && texture.IsAlive())
            {
                bytes += entries[i].Bytes;
                if (entries[i].Bytes > 0 && entries[i].lastDrawn < (oldest?.lastDrawn ?? sweeps - Long))
                    oldest = entries[i];
                continue;
            }

            Free(entries[i]);
            entries.RemoveAt(i);
            if (texture is not null)
                byTexture.Remove(texture);
        }

        if (bytes > room && oldest is not null)
            Free(oldest);
    }

    public void Dispose()
    {
        foreach (var entry in entries)
            Free(entry);
        white.Dispose();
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
        if (entry.texture is { } old && (old.Width, old.Height) != (levels.Width, levels.Height))
            Free(entry);

        entry.texture ??= new Texture2D(device, levels.Width, levels.Height, true, SurfaceFormat.Color);
        for (var i = 0; i < levels.Pixels.Count; i++)
            entry.texture.SetData(i, null, levels.Pixels[i], 0, levels.Pixels[i].Length);

        // Creating a texture binds it behind the device's back: without this, the next draw of the previous texture shows the new one.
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
