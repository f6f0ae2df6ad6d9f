using Content.Building;
using Content.Pictures;
using Engine.Formats;
using Engine.Text;
using SkiaSharp;

namespace Content.Fonts;

/// <summary>Packs the game's typefaces: their outlines, and the distance fields of the characters that its languages use most.</summary>
sealed class FontPacker : IPacker
{
    const int Size = 48;
    const int Spread = 8;

    const string Family = "Quenlith";

    /// <summary>How a weight of Inter becomes the game's own. Lengths are fractions of the font size.</summary>
    readonly record struct Weight(string Name, float Growth, float CornerRadius);

    static readonly Weight[] weights =
    [
        new("SemiBold", Growth: 0.008f, CornerRadius: 0.046f),
        new("Bold", Growth: 0.017f, CornerRadius: 0.054f),
    ];

    /// <summary>Latin with its accents, and the punctuation and symbols that texts need.</summary>
    static readonly int[] codepoints =
    [
        .. Enumerable.Range(0x20, 0x5f), .. Enumerable.Range(0xa0, 0xe0),
        .. "‐–—‘’‚“”„•…‰‹›€™№−←↑→↓✓★♥∞".Select(character => (int)character),
    ];

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var code = sources.KeyWithCode("tools/Content/Fonts", "src/Engine/Text").ToString();
        foreach (var weight in weights)
        {
            var file = InterFiles.Read(weight.Name);
            yield return new Product($"font {Family}-{weight.Name}", new SourceKey().Add(code).Add(file), output => Pack(output, weight, file));
        }
    }

    static void Pack(ProductOutput output, Weight weight, byte[] file)
    {
        var name = $"{Family}-{weight.Name}";
        var rounding = new GlyphRounding(weight.Growth * Size, weight.CornerRadius * Size);
        var outlines = new GlyphOutlines(file, Size, Spread, rounding);
        var characters = codepoints.Where(outlines.Has).ToList();
        var fields = characters.Select(outlines.Field).ToList();

        // The fields end in zeros, so that neighbours need no more than a texel between them.
        var page = AtlasLayout.Arrange(fields.Select(field => new SKSizeI((field?.Width ?? 0) + 1, (field?.Height ?? 0) + 1)).ToList()).Single();
        var texture = new Pixels(page.Width, page.Height);
        var record = new FontRecord
        {
            path = $"Fonts/{name}",
            outlines = output.Write($"fonts/{name}.ttf", FontNames.Rename(file, "Inter", Family)),
            textureWidth = page.Width,
            textureHeight = page.Height,
            size = Size,
            spread = Spread,
            growth = rounding.Growth,
            cornerRadius = rounding.Radius,
            ascent = outlines.Ascent,
            descent = outlines.Descent,
            lineHeight = outlines.LineHeight,
            kernings = Kernings(outlines),
        };
        for (var i = 0; i < characters.Count; i++)
        {
            var glyph = new GlyphRecord { codepoint = characters[i], advance = outlines.Advance(characters[i]) };
            record.glyphs.Add(Place(fields[i], page.Positions[i], texture, glyph));
        }

        record.texture = output.Write($"fonts/{name}.png", texture.ToPng());
        output.Entries.fonts.Add(output.WriteRecord($"fonts/{name}.json", record));
        output.Assets.Add(record.path + ".ttf");
    }

    static GlyphRecord Place(GlyphField? field, SKPointI position, Pixels texture, GlyphRecord glyph)
    {
        if (field is null)
            return glyph;

        for (var y = 0; y < field.Height; y++)
            for (var x = 0; x < field.Width; x++)
                texture[position.X + x, position.Y + y] = (uint)field.Distances[y * field.Width + x] << 24 | 0xffffff;

        glyph.x = position.X;
        glyph.y = position.Y;
        glyph.width = field.Width;
        glyph.height = field.Height;
        glyph.left = field.Left;
        glyph.top = field.Top;
        return glyph;
    }

    /// <summary>Kerning is packed for unaccented pairs only; the rare others are read from the outlines at run time.</summary>
    static List<KerningRecord> Kernings(GlyphOutlines outlines)
    {
        var plain = Enumerable.Range(0x21, 0x5e).Concat("‘’“”–".Select(character => (int)character)).ToList();
        return plain.SelectMany(_ => plain, (first, second) => (first, second))
            .Select(pair => new KerningRecord { first = pair.first, second = pair.second, offset = outlines.Kerning(pair.first, pair.second) })
            .Where(kerning => kerning.offset != 0)
            .ToList();
    }
}
