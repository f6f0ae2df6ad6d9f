/*
 * Checks that LocalizedLabel writes the text of its term into the label beside it, and writes it
 * anew when the term is set, the language changes or the object becomes active again. Written is
 * raised after each writing, so that a listener can fill in values.
 */
using Engine.Formats;
using Engine.Localization;
using Engine.Text;

namespace Engine.Tests.Text;

public class LocalizedLabelTest : TextTest
{
    [Fact]
    public void TheTextFollowsTermAndLanguageAndCanBeCompletedEachTime()
    {
        Texts.Add(new TextsRecord { language = "English", terms = { ["moves"] = "% moves", ["goal"] = "Goal" } });
        Texts.Add(new TextsRecord { language = "German", terms = { ["moves"] = "% Züge" } });
        var label = AddLabel("");
        var localized = label.Add<LocalizedLabel>();
        localized.Written += () => label.Text = label.Text.Replace("%", "5");

        localized.Term = "moves";
        Assert.Equal("5 moves", label.Text);
        label.Text = "other";
        // Setting the same term again must still write, as the label's text was changed meanwhile.
        localized.Term = "moves";
        Assert.Equal("5 moves", label.Text);
        Texts.Language = "German";
        Assert.Equal("5 Züge", label.Text);

        label.Owner.SetActive(false);
        Texts.Language = "English";
        Assert.Equal("5 Züge", label.Text);
        label.Owner.SetActive(true);
        Assert.Equal("5 moves", label.Text);

        Texts.Language = "German";
        // German lacks this term, so the term itself is shown and not the English text. It is set
        // twice but logged once.
        localized.Term = localized.Term = "goal";
        Assert.Equal("goal", label.Text);
        Assert.Contains("'goal'", Assert.Single(log.Entries).Text);
    }
}
