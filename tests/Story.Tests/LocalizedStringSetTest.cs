using Modules.Story;
using static Modules.Story.Language;

namespace Story.Tests;

public class LocalizedStringSetTest
{
    [Fact]
    public void NoLanguageStandsInForAnother()
    {
        var texts = new LocalizedStringSet("Hello", [English, English]);
        texts.SetString("Salut", French);
        texts.SetString("Good day", English);

        Assert.Equal(["Good day", "Hello", "Salut"], texts.Strings.Select(text => text.data));
        Assert.Equal(("Good day", "Salut", ""), (texts.GetString(English), texts.GetString(French), texts.GetString(Russian)));
    }

    [Theory]
    [InlineData("", "Привет", new[] { English }, true)]
    [InlineData("", "Привет", new[] { Russian }, false)]
    [InlineData("", "Привет", new Language[0], true)]
    [InlineData("Hello", "", new[] { Russian }, true)]
    [InlineData(null, "Привет", new Language[0], false)]
    public void ATextIsMissingWhereOnlyOthersHaveOne(string? english, string russian, Language[] others, bool isComplete)
    {
        var texts = new LocalizedStringSet(russian, [Russian]);
        if (english is not null)
            texts.SetString(english, English);

        Assert.Equal(isComplete, texts.ContainsLocalization(others, English));
    }
}
