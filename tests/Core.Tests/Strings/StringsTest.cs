/*
 * Pins down the text, time and number helpers by example. Each is an extension method called on a
 * literal, without scene or time, so the tests share no state. Most rows stand for a limit or an
 * oddity, such as cutting instead of rounding, and a change in one of them changes what callers
 * display.
 */
using Modules.Strings;

namespace Core.Tests.Strings;

public class StringsTest
{
    /// <summary>
    /// Digits are cut, not rounded: 1999 gives 1.9k and 1050 gives 1k. The decimal goes once three
    /// digits stand before the letter, and M is the largest unit, hence 1234M. Each run of digits
    /// is taken by itself, so the comma in 1,500 leaves two runs too short to change.
    /// </summary>
    [Theory]
    [InlineData("999", "999")]
    [InlineData("1000", "1k")]
    [InlineData("1050", "1k")]
    [InlineData("1500", "1.5k")]
    [InlineData("1999", "1.9k")]
    [InlineData("12345", "12.3k")]
    [InlineData("123456", "123k")]
    [InlineData("1000000", "1M")]
    [InlineData("1234567", "1.2M")]
    [InlineData("12345678", "12.3M")]
    [InlineData("123456789", "123M")]
    [InlineData("1234567890", "1234M")]
    [InlineData("-1500", "-1.5k")]
    [InlineData("1,500", "1,500")]
    [InlineData("2500 gems, 7 left", "2.5k gems, 7 left")]
    [InlineData(null, "")]
    public void LongNumbersAreShortened(string? text, string expected) => Assert.Equal(expected, text.GetShortNumberForm());

    [Theory]
    [InlineData("PascalCase", "pascal_case")]
    [InlineData("myValue", "my_value")]
    [InlineData("ABC", "a_b_c")]
    public void NamesBecomeSnakeCase(string name, string expected) => Assert.Equal(expected, name.PascalToSnakeCase());

    /// <summary>
    /// A day is lost in the padded forms: 93784 seconds are 26:03:04 but show 02 hours, and 123
    /// minutes in the timer form. Only the last form counts all hours. Negative spans show zeros in
    /// the first three forms and a sign on each part in the others.
    /// </summary>
    [Theory]
    [InlineData(-90, "00:00:00", "00:00", "00:00", "-01:-30", "0:-01:-30")]
    [InlineData(3907, "01:05:07", "01:05", "05:07", "65:07", "1:05:07")]
    [InlineData(93784, "02:03:04", "02:03", "03:04", "123:04", "26:03:04")]
    public void TimeSpansHaveFiveForms(int seconds, string full, string hours, string minutes, string timer, string brief)
    {
        var span = TimeSpan.FromSeconds(seconds);
        Assert.Equal((full, hours, minutes, timer, brief),
            (span.ToHHMMSS(), span.ToHHMM(), span.ToMMSS(), span.ToTimerString(), span.ToShortTimeString()));
    }

    [Fact]
    public void TextsAreSearchedAndCleaned()
    {
        Assert.Equal("a-b+c", "a-b-c".ReplaceLastOccurrence("-", "+"));
        Assert.Equal("abc", "abc".ReplaceLastOccurrence("x", "+"));
        // The line feed is kept although it is a control character.
        Assert.Equal("a\n b", "a\t\n\r b".RemoveCharsControl());
        // Only the spaces go; the tab stays.
        Assert.Equal("a\tb", "a \tb ".RemoveCharsWhiteSpace());
        Assert.Equal((1, 3, -1), ("a1b2".IndexOf(char.IsDigit), "a1b2".LastIndexOf(char.IsDigit), "ab".IndexOf(char.IsDigit)));
        // 70000 exceeds the 65535 of a ushort, so the given fallback of 9 is returned.
        Assert.Equal((1.5f, -7, 9), ("1.5".ParseFloat(), "-7".ParseInt(), "70000".ParseUShort(9)));
    }

    [Fact]
    public void NumbersAreCutAndClamped()
    {
        Assert.Equal((2.78f, -2.78f), (2.789f.Cut(2), (-2.789f).Cut(2)));
        // Reversed bounds are not swapped: 0 lies below the first and gives 5, 7 lies above the
        // second and gives 1.
        Assert.Equal((5, 1, 3), (0.Clamp(5, 1), 7.Clamp(5, 1), 3.Clamp(1, 5)));
        // In C# -3 % 2 is -1, so a test for a remainder of 1 would miss negative odd numbers.
        Assert.True((-3).IsOdd());
        Assert.Equal(new Version(1, 4, 2), "1.4.2".ToVersion());
        Assert.Throws<ArgumentException>(() => "1".ToVersion());
    }
}
