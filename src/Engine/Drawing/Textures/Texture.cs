using System.Numerics;

namespace Engine.Drawing;

/// <summary>A texture. Its pixels are decoded lazily, and never without a window.</summary>
public class Texture : Asset
{
    readonly Func<Picture>? load;
    readonly Lock sync = new();
    Picture? picture;
    PictureLevels? levels;
    bool isReplaced;
    bool isRequested;
    bool isUploaded;

    /// <summary>A picture held in memory, which may change.</summary>
    public Texture(Picture picture) : this(picture.Width, picture.Height) => this.picture = picture;

    /// <summary>A picture that is decoded on demand, also more than once.</summary>
    public Texture(int width, int height, Func<Picture> load) : this(width, height) => this.load = load;

    private protected Texture(int width, int height)
    {
        Width = width;
        Height = height;
    }

    /// <summary>In texels.</summary>
    public int Width { get; private protected set; }

    /// <summary>In texels.</summary>
    public int Height { get; private protected set; }

    /// <summary>Texels per sprite pixel.</summary>
    public float Density { get; init; } = 1;

    /// <summary>Whether it wraps instead of clamping at its edges.</summary>
    public bool Repeats { get; init; }

    /// <summary>Any frame may need it, so a window never evicts it.</summary>
    public bool StaysLoaded { get; init; }

    /// <summary>In sprite pixels.</summary>
    public Vector2 Size => new Vector2(Width, Height) / Density;

    /// <summary>Whether the picture has changed since the window last uploaded it.</summary>
    public bool HasChanged { get; private set; }

    /// <summary>The decoded pixels. An unreadable file is logged and replaced by a placeholder.</summary>
    public Picture Picture
    {
        get
        {
            lock (sync)
                return picture ??= Decode();
        }
    }

    /// <summary>The memory that it takes at full size, with its mip levels.</summary>
    public long LevelsBytes => PictureLevels.BytesFor(Width, Height);

    /// <summary>The main memory that its decoded pixels currently take.</summary>
    public long DecodedBytes => (picture?.Pixels.Length ?? 0) + (levels is null ? 0 : LevelsBytes);

    /// <summary>Announces that it will soon be drawn: a window loads it in the background, or keeps it if it has it already.</summary>
    public void QueuePreload()
    {
        isRequested = true;
        if (!isUploaded && TexturePreloads.IsEnabled)
            TexturePreloads.Add(this);
    }

    /// <summary>Tells whether <see cref="QueuePreload"/> was called since the window last asked.</summary>
    public bool TakeRequest()
    {
        var wasRequested = isRequested;
        isRequested = false;
        return wasRequested;
    }

    /// <summary>Returns the mip levels for upload, and releases pixels that can be decoded again.</summary>
    public PictureLevels TakeLevels()
    {
        lock (sync)
        {
            var taken = levels ?? MakeLevels();
            levels = null;
            isUploaded = true;
            HasChanged = false;
            return taken;
        }
    }

    /// <summary>The window has dropped its copy, so the texture can be preloaded again.</summary>
    public void MarkEvicted()
    {
        lock (sync)
            isUploaded = false;
    }

    /// <summary>Replaces the picture and adopts its size.</summary>
    public void Replace(Picture other)
    {
        lock (sync)
            picture = other;
        isReplaced = true;
        Width = other.Width;
        Height = other.Height;
        Change();
    }

    /// <summary>Requests a new upload after the pixels were modified.</summary>
    public void Change()
    {
        lock (sync)
            levels = null;
        HasChanged = true;
    }

    /// <summary>Decodes on the calling thread, unless the texture was uploaded meanwhile.</summary>
    internal void Preload()
    {
        lock (sync)
            if (!isUploaded)
                levels ??= MakeLevels();
    }

    /// <summary>The levels overwrite their source, so a picture that others may hold is copied.</summary>
    PictureLevels MakeLevels()
    {
        var source = picture is null ? Decode() : new Picture(Width, Height, [.. picture.Pixels]);
        if (load is not null && !isReplaced)
            picture = null;
        return new PictureLevels(source);
    }

    Picture Decode()
    {
        try
        {
            var decoded = load!();
            if (decoded.Width == Width && decoded.Height == Height)
                return decoded;

            Log.Error($"{this} measures {decoded.Width} x {decoded.Height} texels instead of {Width} x {Height}.", this);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Decoding {this}", this);
        }

        return Picture.Placeholder(Width, Height);
    }
}
