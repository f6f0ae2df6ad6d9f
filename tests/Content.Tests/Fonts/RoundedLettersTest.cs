using Content.Fonts;
using Engine.Formats;
using Engine.Text;
using Newtonsoft.Json;

namespace Content.Tests.Fonts;

/// <summary>The packed letters are rounder than their source, but none has lost a bar, an accent or a hole.</summary>
public class RoundedLettersTest
{
    /// <summary>Finer than the largest text, 120 pixels high, shows the fields.</summary>
    const int Zoom = 3;

    /// <summary>By how much ink may recede from a corner, in pixels of the zoomed letter.</summary>
    const int MaxRecession = 3 * Zoom;

    [Theory]
    [InlineData("SemiBold")]
    [InlineData("Bold")]
    public void EveryLetterKeepsItsStrokesAndHoles(string weight)
    {
        var record = JsonConvert.DeserializeObject<FontRecord>(File.ReadAllText(Repository.Sources.PathOf($"packed/fonts/Quenlith-{weight}.json")))!;
        var file = InterFiles.Read(weight);
        var source = new GlyphOutlines(file, record.size, (int)record.spread);
        var rounded = new GlyphOutlines(file, record.size, (int)record.spread, new GlyphRounding(record.growth, record.cornerRadius));

        var broken = record.glyphs.Where(glyph => glyph.width > 0).Select(glyph => glyph.codepoint)
            .Where(letter => !IsSameLetter(new Ink(source.Field(letter)!, Zoom), new Ink(rounded.Field(letter)!, Zoom)));

        Assert.Equal("", string.Concat(broken.Select(char.ConvertFromUtf32)));
    }

    static bool IsSameLetter(Ink source, Ink rounded) =>
        (source.CountParts(true), source.CountParts(false)) == (rounded.CountParts(true), rounded.CountParts(false))
        && source.IsWithin(MaxRecession, rounded);
}
