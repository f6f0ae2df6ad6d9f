using Content.Building;
using Engine.Formats;
using SkiaSharp;

namespace Content.Pictures;

/// <summary>Writes drawn sprites into textures with room around each.</summary>
static class Atlas
{
    /// <summary>Texels around a picture that repeat its edge, for samples taken between texels and for smaller copies of the texture.</summary>
    const int Rim = AtlasLayout.Grid;

    /// <summary>Packs pictures together, into several textures when one is too small.</summary>
    public static void Write(ProductOutput output, string name, float density, IReadOnlyList<(Pixels Pixels, SpriteRecord Sprite)> pictures,
        bool staysLoaded = false)
    {
        var sizes = pictures.Select(picture => new SKSizeI(picture.Pixels.Width + 2 * Rim, picture.Pixels.Height + 2 * Rim)).ToList();
        var pages = AtlasLayout.Arrange(sizes);
        for (var i = 0; i < pages.Count; i++)
        {
            var texture = new Pixels(pages[i].Width, pages[i].Height);
            var sprites = new List<SpriteRecord>();
            foreach (var (number, place) in pages[i].Places.OrderBy(entry => entry.Key))
            {
                var (pixels, sprite) = pictures[number];
                sprite.x = place.X + Rim;
                sprite.y = place.Y + Rim;
                EdgeColours.Spread(pixels, Rim);
                texture.Place(pixels, sprite.x, sprite.y, Rim);
                sprites.Add(sprite);
            }
            Write(output, i == 0 ? name : $"{name}-{i + 1}", texture, new AtlasRecord { density = density, staysLoaded = staysLoaded, sprites = sprites });
        }
    }

    /// <summary>Gives a picture a texture of its own, which ends where the picture does.</summary>
    public static void WriteAlone(ProductOutput output, Picture picture)
    {
        var (pixels, sprite) = picture.Draw();
        EdgeColours.Spread(pixels, Rim);
        Write(output, picture.Path, pixels,
            new AtlasRecord { density = picture.Density, repeats = picture.Repeats, staysLoaded = picture.StaysLoaded, sprites = [sprite] });
    }

    static void Write(ProductOutput output, string name, Pixels texture, AtlasRecord record)
    {
        record.texture = output.Write($"atlases/{name}.png", texture.ToPng());
        record.width = texture.Width;
        record.height = texture.Height;
        output.Entries.atlases.Add(output.WriteRecord($"atlases/{name}.json", record));
        output.Assets.AddRange(record.sprites.Select(sprite => sprite.path + ".png"));
    }
}
