/*
 * Checks where LineBreaker ends lines. Letters reads the text with its tags taken out, the breaker
 * splits it for a width, and the lines are joined with bars for comparison.
 */
using Engine.Text;

namespace Engine.Tests.Text;

public class LineTest : TextTest
{
    [Theory]
    [InlineData("one two three", 7, "one two|three")]
    [InlineData("one two three", 6, "one|two|three")]
    [InlineData("one   two", 4, "one|two")]
    [InlineData("one two ", 7, "one two ")]
    [InlineData("a\n\nb", 5, "a||b")]
    [InlineData("extraordinary", 5, "extra|ordin|ary")]
    [InlineData("an extraordinary", 5, "an|extra|ordin|ary")]
    [InlineData("well-known", 6, "well-|known")]
    [InlineData("it is -5", 7, "it is|-5")]
    [InlineData("<b>one</b> <color=#f00>two</color>", 3, "one|two")]
    [InlineData("1 < 2 > 0", 5, "1 < 2|> 0")]
    [InlineData("AVAVA", 4, "AVAVA")]
    [InlineData("one", 0, "o|n|e")]
    [InlineData("", 5, "")]
    public void LinesEndAtBlanksAndDashes(string text, int characters, string expected)
    {
        var letters = new Letters();
        letters.Read(text, font, 0, hasTags: true);
        var breaker = new LineBreaker();
        // Widths are in units of the font size, where a character takes 0.5.
        breaker.Break(letters, characters * 0.5f, 0);

        var lines = breaker.Lines
            .Select(line => string.Concat(Enumerable.Range(line.Start, line.End - line.Start).Select(i => letters[i].character)));
        Assert.Equal(expected, string.Join("|", lines));
    }
}
