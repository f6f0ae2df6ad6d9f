/*
 * Searches the stories of a started game by name, where only the beginning counts: "promise" does
 * not find velvetPromise, and an empty text finds nothing.
 */
namespace Quenlith.Tests.Menu;

public class SearchEngineTest : StartedGameTest
{
    [Theory]
    [InlineData("", "")]
    [InlineData("t", "twoCountesses")]
    [InlineData("a V", "velvetPromise")]
    [InlineData("promise", "")]
    [InlineData("two countesses and more", "")]
    public void StoriesAreFoundByTheBeginningOfTheirNames(string text, string found)
    {
        var engine = new SearchEngine();
        engine.Intialize();
        Assert.Equal(found, string.Join(", ", engine.SearchByName(text).Select(story => story.ProgressName)));
    }
}
