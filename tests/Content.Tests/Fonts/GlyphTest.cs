using Content.Fonts;
using Engine.Text;

namespace Content.Tests.Fonts;

public class GlyphTest
{
    const int Size = 48;
    const int Spread = 8;

    readonly GlyphOutlines bold = new(InterFiles.Read("Bold"), Size, Spread);

    [Fact]
    public void MetricsFitTheLettersAndTheSize()
    {
        var letter = bold.Field('H')!;

        // Capitals stand on the base line and rise to about seven tenths of the size.
        Assert.InRange(letter.Top - Spread, 0.7f * Size, 0.8f * Size);
        Assert.InRange(letter.Top - letter.Height + Spread, -1, 1);
        Assert.InRange(letter.Left + Spread, 1, 5);
        Assert.InRange(bold.Advance('H'), letter.Width - 2 * Spread, letter.Width - Spread);
        Assert.InRange(bold.LineHeight, Size, 1.3f * Size);
        Assert.True(bold.Kerning('A', 'V') < -2);
        Assert.Null(bold.Field(' '));
        Assert.True(bold.Advance(' ') > 8);
    }
}
