/*
 * Turns characters into glyphs at run time, for a font whose packed set lacks them. Make takes a
 * distance field from the lazily read outlines, or a box when there are none, has Allocate reserve
 * a place, writes the pixels there and passes the result to Cut, which the font also uses for its
 * packed glyphs. Successive calls share the current page and its cursor, so the pixels can be
 * written only after Allocate has run.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Formats;

namespace Engine.Text;

/// <summary>Generates the glyphs that a font wasn't packed with, and packs them into texture pages row by row.</summary>
sealed class GlyphMaker(Font font, FontRecord record, Func<byte[]> readOutlines)
{
    const int PageWidth = 1024;
    const int PageHeight = 512;

    /// <summary>
    /// Read at most once, by the first Make or KerningOf. A failure yields null, which is kept too,
    /// so it is neither retried nor logged again.
    /// </summary>
    readonly Lazy<GlyphOutlines?> outlines = new(() => Read(font, record, readOutlines));
    Texture? page;
    int x;
    int y;
    int rowHeight;

    /// <summary>A font that shows every character as a box.</summary>
    internal static Font FallbackFont()
    {
        var record = new FontRecord { path = "stand-in", ascent = 46, descent = 12, lineHeight = 58 };
        return new Font(record, new Texture(new Picture(1, 1)), () => []);
    }

    /// <summary>Creates a glyph from its record and texture.</summary>
    internal static Glyph Cut(GlyphRecord glyph, Texture texture, float size)
    {
        if (glyph.width == 0)
            return new Glyph(glyph.advance / size);

        // Top counts upwards from the baseline, so the lower edge is top - height: 30 - 40 gives
        // -10, a quad that reaches 10 pixels below it.
        var bounds = Rect.FromSize(glyph.left, glyph.top - glyph.height, glyph.width, glyph.height);
        var texels = Rect.FromSize(glyph.x, glyph.y, glyph.width, glyph.height);
        var extent = new Vector2(texture.Width, texture.Height);
        return new Glyph(glyph.advance / size, texture,
            new Rect(bounds.Min / size, bounds.Max / size), new Rect(texels.Min / extent, texels.Max / extent));
    }

    internal float KerningOf(int first, int second) => (outlines.Value?.Kerning(first, second) ?? 0) / record.size;

    internal Glyph Make(int codepoint)
    {
        var field = outlines.Value is { } drawn ? drawn.Field(codepoint) : Box();
        var glyph = new GlyphRecord { codepoint = codepoint, advance = outlines.Value?.Advance(codepoint) ?? record.size * 0.6f };
        // The width is still unset here, so Cut returns before it touches the texture.
        if (field is null)
            return Cut(glyph, null!, record.size);

        glyph.width = field.Width;
        glyph.height = field.Height;
        glyph.left = field.Left;
        glyph.top = field.Top;
        Allocate(glyph);
        for (var row = 0; row < field.Height; row++)
            for (var column = 0; column < field.Width; column++)
            {
                // Four bytes per pixel, with the distance in the last: row 1, column 3 of a glyph
                // at (10, 2) starts at (3 * 1024 + 13) * 4 = 12340.
                var texel = ((glyph.y + row) * PageWidth + glyph.x + column) * 4;
                page!.Picture.Pixels.AsSpan(texel, 3).Fill(255);
                page.Picture.Pixels[texel + 3] = field.Distances[row * field.Width + column];
            }

        page!.Change();
        return Cut(glyph, page, record.size);
    }

    /// <summary>Allocates the glyph's region on the current page, or on a new one.</summary>
    void Allocate(GlyphRecord glyph)
    {
        // The row must end first, because that moves y, on which the page test depends. At x =
        // 1000, a glyph 30 wide would reach 1030, so it starts a new row.
        if (x + glyph.width > PageWidth)
        {
            x = 0;
            y += rowHeight;
            rowHeight = 0;
        }
        if (page is null || y + glyph.height > PageHeight)
        {
            page = new Texture(new Picture(PageWidth, PageHeight)) { Name = $"{font.Name}, drawn on demand" };
            x = 0;
            y = 0;
            rowHeight = 0;
        }

        glyph.x = x;
        glyph.y = y;
        // The extra texel, here and in the row height, keeps neighbouring fields apart.
        x += glyph.width + 1;
        rowHeight = Math.Max(rowHeight, glyph.height + 1);
    }

    /// <summary>The placeholder glyph for a font without outlines.</summary>
    GlyphField Box()
    {
        var size = record.size;
        Vector2[] corners = [new(size * 0.1f, 0), new(size * 0.5f, 0), new(size * 0.5f, size * 0.7f), new(size * 0.1f, size * 0.7f)];
        return new GlyphShape([.. corners.Select((corner, i) => new GlyphLine(corner, corners[(i + 1) % 4]))], (int)record.spread).Measure();
    }

    static GlyphOutlines? Read(Font font, FontRecord record, Func<byte[]> readOutlines)
    {
        try
        {
            var rounding = new GlyphRounding(record.growth, record.cornerRadius);
            return readOutlines() is { Length: > 0 } file ? new GlyphOutlines(file, record.size, (int)record.spread, rounding) : null;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Reading the outlines of {font}", font);
            return null;
        }
    }
}
