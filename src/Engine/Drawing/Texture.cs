using System.Numerics;

namespace Engine.Drawing;

/// <summary>A picture to draw from. Its pixels are decoded when something first needs them, never without a window.</summary>
public class Texture : Asset
{
    readonly Func<Picture>? load;
    readonly Lock door = new();
    Picture? picture;
    (int First, int End) changedRows;
    bool isReplaced;

    /// <summary>A picture held in memory, which may change.</summary>
    public Texture(Picture picture) : this(picture.Width, picture.Height) => this.picture = picture;

    /// <summary>A picture that is decoded on demand, also more than once.</summary>
    public Texture(int width, int height, Func<Picture> load) : this(width, height) => this.load = load;

    private protected Texture(int width, int height) => (Width, Height) = (width, height);

    /// <summary>In texels.</summary>
    public int Width { get; private protected set; }

    /// <summary>In texels.</summary>
    public int Height { get; private protected set; }

    /// <summary>Texels that one sprite pixel takes.</summary>
    public float Density { get; init; } = 1;

    /// <summary>Repeats beyond its edges instead of holding the last texel.</summary>
    public bool Repeats { get; init; }

    /// <summary>In sprite pixels.</summary>
    public Vector2 Size => new Vector2(Width, Height) / Density;

    /// <summary>Rows of the picture were written since the window last took them.</summary>
    public bool HasChanged => changedRows.End > changedRows.First;

    /// <summary>The decoded pixels. A file that can't be read gives a visible stand-in and one entry in the log.</summary>
    public Picture Picture
    {
        get
        {
            lock (door)
                return picture ??= Decode();
        }
    }

    /// <summary>Decodes now, on whatever thread this is, if there is a window that will draw it.</summary>
    public void Prepare()
    {
        if (Screen.Painter is not null)
            _ = Picture;
    }

    /// <summary>Shows another picture from now on, and takes its size.</summary>
    public void Replace(Picture other)
    {
        lock (door)
            picture = other;
        isReplaced = true;
        (Width, Height) = (other.Width, other.Height);
        Change(0, Height);
    }

    /// <summary>Has rows of the picture uploaded again after they were written.</summary>
    public void Change(int firstRow, int rowCount)
    {
        var (first, end) = changedRows;
        changedRows = HasChanged ? (Math.Min(first, firstRow), Math.Max(end, firstRow + rowCount)) : (firstRow, firstRow + rowCount);
    }

    /// <summary>Gives the changed rows, from the first to before the last, to whoever draws them from now on.</summary>
    public (int First, int End) TakeChangedRows()
    {
        var rows = changedRows;
        changedRows = default;
        return rows;
    }

    /// <summary>Gives the memory back once the window has its own copy; false for a picture that lives only here.</summary>
    public bool Release()
    {
        if (load is null || isReplaced)
            return false;

        lock (door)
            picture = null;
        return true;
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

        return Picture.StandIn(Width, Height);
    }
}
