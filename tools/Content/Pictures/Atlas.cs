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
    public static void Write(ProductOutput output, string name, float density, IReadOnlyList<(Pixels Pixels, SpriteRecord Sprite)> pictures)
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
            Write(output, i == 0 ? name : $"{name}-{i + 1}", density, texture, sprites);
        }
    }

    /// <summary>Gives a picture a texture of its own, which ends where the picture does.</summary>
    public static void WriteAlone(ProductOutput output, string name, float density, bool repeats, (Pixels Pixels, SpriteRecord Sprite) picture)
    {
        EdgeColours.Spread(picture.Pixels, Rim);
        Write(output, name, density, picture.Pixels, [picture.Sprite], repeats);
    }

    static void Write(ProductOutput output, string name, float density, Pixels texture, List<SpriteRecord> sprites, bool repeats = false)
    {
        output.Entries.atlases.Add(output.WriteRecord($"atlases/{name}.json", new AtlasRecord
        {
            texture = output.Write($"atlases/{name}.png", texture.ToPng()),
            width = texture.Width,
            height = texture.Height,
            density = density,
            repeats = repeats,
            sprites = sprites,
        }));
        output.Assets.AddRange(sprites.Select(sprite => sprite.path + ".png"));
    }
}
