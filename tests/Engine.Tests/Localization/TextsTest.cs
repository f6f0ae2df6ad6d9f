/*
 * Registers two languages and notes what "yes" reads as whenever Texts.Changed is raised.
 */
using Engine.Formats;
using Engine.Localization;

namespace Engine.Tests.Localization;

public class TextsTest : GameTest
{
    [Fact]
    public void TermsFollowTheLanguageAndEveryChangeIsTold()
    {
        var seen = new List<string?>();
        Texts.Changed += () => seen.Add(Texts.Find("yes"));

        Texts.Add(new TextsRecord { language = "English", terms = { ["yes"] = "Yes" } });
        Texts.Add(new TextsRecord { language = "German", terms = { ["yes"] = "Ja" } });
        Texts.Language = "German";
        // Neither choosing the current language again nor choosing an unknown one may raise
        // Changed, so "Ja" is seen once.
        Texts.Language = "German";
        Texts.Language = "Klingon";

        Assert.Equal(["Yes", "Ja"], seen);
        Assert.Null(Texts.Find("no"));
        Assert.Single(log.Texts(LogLevel.Warning));
        StaticState.Reset();
        Assert.Null(Texts.Find("yes"));
    }
}
