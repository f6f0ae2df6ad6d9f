using Engine.Drawing;
using Engine.Formats;

namespace Engine.Text;

/// <summary>A typeface, sharp at every size. Measures are fractions of the font size.</summary>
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

    /// <summary>The font of labels that have none of their own: unless it is set, the first of those that were packed.</summary>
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
    public float CapHeight => GlyphOf('H').Place.Max.Y - Reach;

    /// <summary>From one base line to the next.</summary>
    public float LineHeight { get; }

    /// <summary>How far the distance fields go beyond the ink: outlines and shadows can't be wider.</summary>
    public float Reach { get; }

    /// <summary>The font of that path. A missing one is logged once, and boxes take the place of its characters.</summary>
    public static Font Named(string path)
    {
        if (Resources.Find<Font>(path) is { } font)
            return font;

        if (missing.Value.Add(path))
            Log.Error($"There is no font '{path}'.");
        return fallback.Value ??= GlyphMaker.FallbackFont();
    }

    /// <summary>The character, drawn now if it wasn't packed.</summary>
    public Glyph GlyphOf(int codepoint)
    {
        if (!glyphs.TryGetValue(codepoint, out var glyph))
            glyphs.Add(codepoint, glyph = maker.Make(codepoint));
        return glyph;
    }

    /// <summary>What the second character moves after the first, mostly to the left.</summary>
    public float KerningOf(int first, int second)
    {
        if (kernings.TryGetValue((first, second), out var offset))
            return offset;

        if (!IsPlain(first) || !IsPlain(second))
            kernings.Add((first, second), offset = maker.KerningOf(first, second));
        return offset;
    }

    /// <summary>The packed pairs are complete among these.</summary>
    bool IsPlain(int codepoint) => codepoint <= '~' || kerned.Contains(codepoint);
}
