using System.Runtime.CompilerServices;
using Engine;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;
using Texture = Engine.Drawing.Texture;

namespace Desktop.Painting;

/// <summary>
/// The textures on the graphics card. Together with the render targets and the decoded pictures that wait for their upload they
/// keep to a budget: before anything new takes memory, the least recently used textures leave.
/// </summary>
sealed class TextureCache : IDisposable
{
    /// <summary>Leaves a little of 256 MB for the pictures that stay in main memory, such as the glyphs of fonts.</summary>
    const long DefaultBudget = 252 << 20;

    /// <summary>Kept free for decoding while preloads wait. The content build makes no larger texture.</summary>
    const long MaxDecodingReserve = 32 << 20;

    const double UploadMillisecondsPerFrame = 5;

    /// <summary>Behind a transition, which ends the sooner.</summary>
    const double HiddenUploadMillisecondsPerFrame = 20;

    /// <summary>Up to this density (a window of 700 x 1250), the full size of a double-density texture is finer than the screen.</summary>
    const float SmallWindowDensity = 0.65f;

    /// <summary>No effect samples more textures than this: that of people has six pages.</summary>
    const int SlotsInUse = 6;

    sealed class Entry(Texture owner)
    {
        /// <summary>The entry ends when its owner is destroyed or collected.</summary>
        internal readonly WeakReference<Texture> owner = new(owner);
        internal readonly bool staysLoaded = owner.StaysLoaded;
        internal Texture2D? texture;

        /// <summary>Set until the texture is complete.</summary>
        internal TextureTransfer? transfer;

        /// <summary>The frame in which it was last drawn or requested.</summary>
        internal int lastUsed;

        /// <summary>The mip level of the picture that is the largest one on the card.</summary>
        internal int firstLevel;

        /// <summary>Zero for a render target, which <see cref="RenderTargets"/> counts.</summary>
        internal long Bytes => texture is null or RenderTarget2D ? 0 : PictureLevels.BytesFor(texture.Width, texture.Height);
    }

    internal long budget = DefaultBudget;

    readonly GraphicsDevice device;
    readonly RenderTargets targets;
    readonly EffectLibrary effects;
    readonly ConditionalWeakTable<Texture, Entry> byTexture = [];
    readonly List<Entry> entries = [];
    readonly Texture2D white;

    /// <summary>The preload that is being uploaded: one at a time, because it takes memory on both sides.</summary>
    Texture? arriving;

    /// <summary>For the texture of <see cref="arriving"/>, until that is created.</summary>
    DriverMemory? memory;

    readonly bool preparesMemory;
    int frame;

    internal TextureCache(GraphicsDevice device, RenderTargets targets, EffectLibrary effects)
    {
        this.device = device;
        this.targets = targets;
        this.effects = effects;
        white = MakeWhite(device);
        preparesMemory = DriverMemory.TryEnable(device.Adapter.Description);
        targets.Allocating += MakeRoom;
    }

    /// <summary>Raised while the texture's decoded picture is still in main memory, outside of <see cref="DecodedBytes"/>.</summary>
    internal event Action<TextureUpload>? Uploaded;

    /// <summary>Measures how long uploads take.</summary>
    internal TimeProvider Clock { get; set; } = TimeProvider.System;

    /// <summary>The time that frames have spent on uploads so far.</summary>
    internal TimeSpan UploadTime { get; private set; }

    /// <summary>What the textures and all render targets take on the graphics card.</summary>
    internal long CardBytes
    {
        get
        {
            var bytes = targets.Bytes;
            foreach (var entry in entries)
                bytes += entry.Bytes;
            return bytes;
        }
    }

    /// <summary>What decoded pictures take in main memory. A preload counts in full from the start of its decoding.</summary>
    internal long DecodedBytes =>
        TexturePreloads.DecodingBytes + byTexture.Where(pair => !TexturePreloads.IsPending(pair.Key)).Sum(pair => pair.Key.DecodedBytes);

    static long DecodingReserve => Math.Min(MaxDecodingReserve, TexturePreloads.Sum(static texture => texture.LevelsBytes));

    /// <summary>The texture on the card, uploaded now if need be; white for null.</summary>
    internal Texture2D Get(Texture? texture) => texture switch
    {
        null => white,
        RenderTexture target => GetTarget(target),
        _ => Load(texture),
    };

    /// <summary>Uploads as much of the decoded preloads as a frame has time for.</summary>
    internal void UploadPreloads()
    {
        var milliseconds = TexturePreloads.IsScreenCovered() ? HiddenUploadMillisecondsPerFrame : UploadMillisecondsPerFrame;
        var end = UploadTime + TimeSpan.FromMilliseconds(milliseconds);
        while (UploadTime < end && (arriving ??= TexturePreloads.NextDecoded) is { } texture && HasMemoryFor(texture))
            UploadStrip(texture, EntryOf(texture), isLate: false);
        AllowDecoding();
    }

    /// <summary>Keeps the textures of these calls on the card, and starts decoding the missing ones in parallel.</summary>
    internal void Prepare(ReadOnlySpan<DrawCall> calls)
    {
        foreach (ref readonly var call in calls)
        {
            if (call.Texture is not { } texture || texture is RenderTexture)
                continue;

            var entry = EntryOf(texture);
            entry.lastUsed = frame;
            if (entry.texture is null)
                TexturePreloads.Add(texture);
        }
    }

    /// <summary>The render target of a texture, at the window's density. Its content is kept when the density changes.</summary>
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

    /// <summary>Begins a frame: frees what belongs to textures that are gone, and makes room for the preloads.</summary>
    internal void Sweep()
    {
        frame++;
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            var entry = entries[i];
            if (!entry.owner.TryGetTarget(out var texture) || !texture.IsAlive())
                Forget(entry, texture);
            else if (texture.TakeRequest())
                entry.lastUsed = frame;
        }

        MakeRoom(TexturePreloads.AllDone ? 0 : TexturePreloads.Sum(MissingBytesOf));
    }

    public void Dispose()
    {
        foreach (var entry in entries)
            Free(entry);
        white.Dispose();
        memory?.Release();
    }

    static bool IsComplete(Texture texture, Entry entry) =>
        entry is { texture: not null, transfer: null } && !texture.HasChanged && entry.firstLevel <= FirstLevelOf(texture);

    static int FirstLevelOf(Texture texture) =>
        Screen.Density <= SmallWindowDensity && texture.Density >= 2 && Math.Max(texture.Width, texture.Height) > 1 ? 1 : 0;

    static (int Width, int Height) CardSizeOf(Texture texture) =>
        (Math.Max(1, texture.Width >> FirstLevelOf(texture)), Math.Max(1, texture.Height >> FirstLevelOf(texture)));

    static long CardBytesOf(Texture texture)
    {
        var (width, height) = CardSizeOf(texture);
        return PictureLevels.BytesFor(width, height);
    }

    /// <summary>What a preload still needs on the card.</summary>
    long MissingBytesOf(Texture texture) =>
        byTexture.TryGetValue(texture, out var entry) && entry.transfer is not null ? 0 : CardBytesOf(texture);

    Texture2D Load(Texture texture)
    {
        var entry = EntryOf(texture);
        entry.lastUsed = frame;
        if (IsComplete(texture, entry))
            return entry.texture!;

        Dequeue(texture);
        while (!IsComplete(texture, entry))
            UploadStrip(texture, entry, isLate: true);
        return entry.texture!;
    }

    /// <summary>Beyond the reserve, decoded pictures get half of the free memory: the other half is for their copies on the card.</summary>
    void AllowDecoding()
    {
        var free = budget - CardBytes;
        TexturePreloads.Allow(Math.Max(Math.Min(DecodingReserve, free), free / 2));
    }

    /// <summary>Evicts textures until so many more bytes fit on the card, and the decoding reserve too. What is on the screen stays.</summary>
    void MakeRoom(long bytes) => Evict(budget - bytes - Math.Max(DecodingReserve, TexturePreloads.DecodingBytes), usedBefore: frame - 1);

    /// <summary>At a change of scene, the last frame's textures leave too if the new one would not fit beside them.</summary>
    void MakeRoomForUpload(Texture texture)
    {
        var bytes = CardBytesOf(texture);
        var decodedBytes = TexturePreloads.DecodingBytes + (TexturePreloads.IsPending(texture) ? 0 : texture.LevelsBytes);
        var room = budget - bytes - decodedBytes;
        MakeRoom(bytes);
        Evict(room, usedBefore: frame);
    }

    void Evict(long maxCardBytes, int usedBefore)
    {
        while (CardBytes > maxCardBytes && FindLeastRecentlyUsed(usedBefore) is { } entry)
        {
            Free(entry);
            UnbindAll();
            if (entry.owner.TryGetTarget(out var texture))
                texture.MarkEvicted();
        }
    }

    /// <summary>A render target cannot be loaded again, so it never counts.</summary>
    Entry? FindLeastRecentlyUsed(int usedBefore)
    {
        Entry? oldest = null;
        foreach (var entry in entries)
            if (entry is { Bytes: > 0, staysLoaded: false, transfer: null } && entry.lastUsed < (oldest?.lastUsed ?? usedBefore))
                oldest = entry;
        return oldest;
    }

    void Forget(Entry entry, Texture? texture)
    {
        Free(entry);
        entries.Remove(entry);
        if (texture is null)
            return;

        byTexture.Remove(texture);
        Dequeue(texture);
    }

    Entry EntryOf(Texture texture)
    {
        if (byTexture.TryGetValue(texture, out var entry))
            return entry;

        byTexture.Add(texture, entry = new Entry(texture));
        entries.Add(entry);
        return entry;
    }

    /// <summary>Begins or continues a texture's upload. It stays among the preloads until it is complete.</summary>
    void UploadStrip(Texture texture, Entry entry, bool isLate)
    {
        var start = Clock.GetTimestamp();
        entry.lastUsed = frame;
        var transfer = entry.transfer ??= BeginTransfer(texture, entry);
        transfer.CopyStrip();

        // Creating a texture binds it behind the device's back: without this, the next draw of the previous texture shows the new one.
        UnbindAll();
        UploadTime += Clock.GetElapsedTime(start);
        if (!transfer.IsDone)
            return;

        entry.transfer = null;
        Dequeue(texture);
        Uploaded?.Invoke(new TextureUpload(texture, entry.Bytes, isLate));
        AllowDecoding();
    }

    void Dequeue(Texture texture)
    {
        TexturePreloads.Remove(texture);
        if (arriving == texture)
            arriving = null;
    }

    /// <summary>Behind a transition, no time is lost with waiting for another thread.</summary>
    bool HasMemoryFor(Texture texture)
    {
        if (!preparesMemory || TexturePreloads.IsScreenCovered() || EntryOf(texture).texture is not null)
            return true;

        memory ??= new DriverMemory(CardBytesOf(texture));
        return memory.IsReady;
    }

    TextureTransfer BeginTransfer(Texture texture, Entry entry)
    {
        var (width, height) = CardSizeOf(texture);
        if (entry.texture is not { } old || (old.Width, old.Height) != (width, height))
        {
            Free(entry);
            MakeRoomForUpload(texture);
            memory?.Release();
            memory = null;
            entry.texture = new Texture2D(device, width, height, true, SurfaceFormat.Color);
        }

        entry.firstLevel = FirstLevelOf(texture);
        return new TextureTransfer(entry.texture, texture.TakeLevels(), entry.firstLevel);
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
        entry.transfer = null;
    }
}
