using Engine.Drawing;
using Engine.Formats;

namespace Engine.Text;

/// <summary>A signed-distance-field font. Its metrics are fractions of the font size.</summary>
public sealed class Font : Asset
{
    static readonly Static<HashSet<string>> missing = new(() => []);
    static readonly Static<Font?> fallback = new(() => null);
    static readonly Static<Font?> standard = new(() => null);

    readonly Dictionary<int, Glyph> glyphs = [];
    readonly Dictionary<(int, int), float> kernings = [];
    readonly HashSet<int> kerned = [];
    readonly GlyphMaker maker;

    /// <param name="texture">The packed distance fields.</param>
    /// <param name="readOutlines">Reads the TrueType file, when a character that wasn't packed is first asked for.</param>
    public Font(FontRecord record, Texture texture, Func<byte[]> readOutlines)
    {
        texture.QueuePreload();
        Name = record.path;
        Ascent = record.ascent / record.size;
        Descent = record.descent / record.size;
        LineHeight = record.lineHeight / record.size;
        Reach = record.spread / record.size;
        maker = new GlyphMaker(this, record, readOutlines);
        foreach (var glyph in record.glyphs)
            glyphs[glyph.codepoint] = GlyphMaker.Cut(glyph, texture, record.size);
        foreach (var kerning in record.kernings)
        {
            kernings[(kerning.first, kerning.second)] = kerning.offset / record.size;
            kerned.Add(kerning.first);
            kerned.Add(kerning.second);
        }
    }

    /// <summary>The default font of labels. Unless it is set, this is the first packed font.</summary>
    public static Font Standard
    {
        get => standard.Value ??= Resources.LoadAll<Font>("Fonts").FirstOrDefault() ?? Named("Fonts");
        set => standard.Value = value;
    }

    /// <summary>Height of the tallest letters above the base line.</summary>
    public float Ascent { get; }

    /// <summary>Below the base line, positive.</summary>
    public float Descent { get; }

    /// <summary>Height of the capitals.</summary>
    public float CapHeight => GlyphOf('H').Bounds.Max.Y - Reach;

    /// <summary>The distance between baselines.</summary>
    public float LineHeight { get; }

    /// <summary>How far the distance fields extend beyond the glyph's edge, which limits outlines and shadows.</summary>
    public float Reach { get; }

    /// <summary>The font of that path. A missing one is logged once and replaced by a font of boxes.</summary>
    public static Font Named(string path)
    {
        if (Resources.Find<Font>(path) is { } font)
            return font;

        if (missing.Value.Add(path))
            Log.Error($"There is no font '{path}'.");
        return fallback.Value ??= GlyphMaker.FallbackFont();
    }

    /// <summary>The glyph of a character, generated now if it wasn't packed.</summary>
    public Glyph GlyphOf(int codepoint)
    {
        if (!glyphs.TryGetValue(codepoint, out var glyph))
            glyphs.Add(codepoint, glyph = maker.Make(codepoint));
        return glyph;
    }

    /// <summary>The kerning between two characters, usually negative.</summary>
    public float KerningOf(int first, int second)
    {
        if (kernings.TryGetValue((first, second), out var offset))
            return offset;

        if (!HasPackedKerning(first) || !HasPackedKerning(second))
            kernings.Add((first, second), offset = maker.KerningOf(first, second));
        return offset;
    }

    /// <summary>Whether the packed kerning table covers this character.</summary>
    bool HasPackedKerning(int codepoint) => codepoint <= '~' || kerned.Contains(codepoint);
}
