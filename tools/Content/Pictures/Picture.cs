using Content.Building;
using Engine.Formats;
using Newtonsoft.Json;
using SkiaSharp;

namespace Content.Pictures;

/// <summary>An SVG source with its settings, ready to be rendered for packing.</summary>
sealed class Picture(string path, SvgSource source, PictureSettings settings, FolderSettings folder)
{
    /// <summary>A picture with a longer side than this gets a texture of its own.</summary>
    const int LargeLength = 1000;

    /// <summary>So does one of more texels than this, so that it takes memory only while it is shown.</summary>
    const int LargeArea = 600_000;

    public string Path => path;

    public float Density => folder.density;

    public bool IsSheet => settings.sheet ?? folder.sheet ?? false;

    public bool StandsAlone => (settings.alone ?? folder.alone ?? false) || KeepsEdge;

    public bool Repeats => settings.repeats ?? folder.repeats ?? false;

    public bool StaysLoaded => settings.staysLoaded ?? folder.staysLoaded ?? false;

    /// <summary>Whether it may end sharply at the drawing's edge. All others fade out there, so that they stay smooth when they are turned.</summary>
    bool KeepsEdge => Repeats || IsSheet || MathF.Max(source.Width, source.Height) > LargeLength
        || source.Width * Density * source.Height * Density > LargeArea;

    public SourceKey AddTo(SourceKey key) =>
        key.Add(path).Add(source.Bytes).Add(source.People?.Key ?? "")
            .Add(JsonConvert.SerializeObject(settings)).Add(JsonConvert.SerializeObject(folder));

    /// <summary>Renders it and trims its transparent margins, keeping one texel for the anti-aliased edge.</summary>
    public (Pixels Pixels, SpriteRecord Sprite) Draw()
    {
        var whole = source.Render(Density);
        var region = Repeats ? new SKRectI(0, 0, whole.Width, whole.Height) : VisibleRegion(whole);
        var sprite = new SpriteRecord
        {
            path = path,
            width = region.Width,
            height = region.Height,
            fullWidth = source.Width,
            fullHeight = source.Height,
            left = region.Left / Density,
            top = region.Top / Density,
            border = settings.border ?? folder.border,
            pixelsPerUnit = settings.pixelsPerUnit ?? folder.pixelsPerUnit ?? 1,
        };
        if ((settings.pivot ?? folder.pivot) is [var x, var y])
        {
            sprite.pivotX = x;
            sprite.pivotY = y;
        }

        return (whole.Cut(region), sprite);
    }

    public List<(Pixels Pixels, SpriteRecord Sprite)> DrawTiles()
    {
        var whole = source.Render(Density);
        if (whole.Width != whole.Height || whole.Width % TileSheet.Tiles != 0)
            throw source.Mistake($"expected a square of {TileSheet.Tiles} x {TileSheet.Tiles} tiles");

        return TileSheet.Cut(whole, path, Density);
    }

    SKRectI VisibleRegion(Pixels whole)
    {
        if (whole.VisibleBounds() is not { } visible)
            throw source.Mistake("expected something visible in the picture");

        visible.Inflate(1, 1);
        return KeepsEdge ? SKRectI.Intersect(visible, new SKRectI(0, 0, whole.Width, whole.Height)) : visible;
    }
}
