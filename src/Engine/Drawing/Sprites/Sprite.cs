using System.Numerics;
using Engine.Formats;

namespace Engine.Drawing;

/// <summary>
/// A region of a texture. Its sizes are in pixels of the source art, independent of the packing density and of trimmed transparent
/// margins.
/// </summary>
public sealed class Sprite : Asset
{
    static readonly Static<HashSet<string>> missing = new(() => []);
    static readonly Static<Sprite> placeholder = new(() => new Sprite(new Texture(Picture.Placeholder(64, 64))) { Name = "stand-in" });

    /// <summary>A whole texture, with its pivot in the centre.</summary>
    public Sprite(Texture texture) : this(texture, texture.Size) { }

    Sprite(Texture texture, Vector2 size)
    {
        Texture = texture;
        Size = size;
        Name = texture.Name;
        Drawn = new Rect(Vector2.Zero, size);
        Texels = new Rect(Vector2.Zero, Vector2.One);
    }

    internal Sprite(Texture texture, SpriteRecord record) : this(texture, new Vector2(record.fullWidth, record.fullHeight))
    {
        texture.QueuePreload();
        var texels = new Vector2(texture.Width, texture.Height);
        Name = record.path;
        Pivot = new Vector2(record.pivotX, record.pivotY);
        PixelsPerUnit = record.pixelsPerUnit;
        if (record.border is [var left, var bottom, var right, var top])
            Border = new Border(left, bottom, right, top);

        var drawn = new Vector2(record.width, record.height) / texture.Density;
        Drawn = Rect.FromSize(record.left, Size.Y - record.top - drawn.Y, drawn.X, drawn.Y);
        Texels = new Rect(new Vector2(record.x, record.y) / texels,
            new Vector2(record.x + record.width, record.y + record.height) / texels);
    }

    public Texture Texture { get; }

    public Vector2 Size { get; }

    /// <summary>The pivot, in fractions of the size from the lower left.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>The border that keeps its size when the sprite is nine-sliced.</summary>
    public Border Border { get; init; }

    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>The bounds of the art after trimming, from its lower left.</summary>
    internal Rect Drawn { get; }

    /// <summary>The texture coordinates of the trimmed art, in fractions from the upper left.</summary>
    public Rect Texels { get; }

    /// <summary>Copies its trimmed pixels, at the packed density.</summary>
    public Picture ToPicture()
    {
        var whole = Texture.Picture;
        var left = (int)MathF.Round(Texels.Min.X * whole.Width);
        var top = (int)MathF.Round(Texels.Min.Y * whole.Height);
        var part = new Picture((int)MathF.Round(Texels.Width * whole.Width), (int)MathF.Round(Texels.Height * whole.Height));
        for (var y = 0; y < part.Height; y++)
            whole.Pixels.AsSpan(((top + y) * whole.Width + left) * 4, part.Width * 4).CopyTo(part.Pixels.AsSpan(y * part.Width * 4));

        return part;
    }

    /// <summary>The sprite of that path, whose texture begins to load. A missing one is logged once, and a placeholder is returned.</summary>
    public static Sprite Named(string path)
    {
        if (Resources.Find<Sprite>(path) is { } sprite)
        {
            sprite.Texture.QueuePreload();
            return sprite;
        }

        if (missing.Value.Add(path))
            Log.Error($"There is no sprite '{path}'.");
        return placeholder.Value;
    }
}
