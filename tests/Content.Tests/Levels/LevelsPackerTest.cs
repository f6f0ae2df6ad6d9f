using Content.Levels;

namespace Content.Tests.Levels;

public class LevelsPackerTest
{
    const string Level =
        """
        goal 3 red
        moves 9
        colours red green blue
        map
          + + + +
          # . . .
          . . . .
          . . . .
        legend
          # = empty
        """;

    [Theory]
    [InlineData("goal 3", "goal 0", "1,6", "goal 0: Goals")]
    [InlineData("empty", "mask", "6,3", "cell 0,2: Layers")]
    [InlineData("moves", "movez", "2,1", "one of moves, colours")]
    [InlineData("green", "grene", "3,13", "instead of 'grene'")]
    [InlineData("# . . .", "# . . . .", "6,11", "the end of the line")]
    [InlineData("# . .", "? . .", "6,3", "a symbol of the legend")]
    [InlineData("# . .", ". . .", "10,3", "'#' in a map")]
    [InlineData("empty", "empty, ice", "10,14", "an object below this layer")]
    [InlineData("empty", "stone-wall up, iron-wall up", "10,22", "a free edge")]
    [InlineData("empty", "spawner drops rain", "10,21", "the name of a 'drops' table")]
    public void AMistakeIsToldWithItsPlace(string right, string wrong, string position, string expected)
    {
        using var workshop = new Workshop().Write("content/levels/info.json", "{}").Write("content/levels/expected-findings.json", "{}")
            .Write("content/levels/Main/level-0001.level", Level.Replace(right, wrong));

        var message = Assert.Single(workshop.Build(new LevelsPacker()).Mistakes).Message;

        Assert.StartsWith($"{workshop.PathOf("content/levels/Main/level-0001.level")}({position})", message);
        Assert.Contains(expected, message);
    }

    [Fact]
    public void ALevelThatBreaksARuleOnPurposeMustGoOnBreakingIt()
    {
        using var workshop = new Workshop().Write("content/levels/info.json", "{}")
            .Write("content/levels/expected-findings.json", """{ "Test/1": ["level: Moves"] }""")
            .Write("content/levels/Test/level-0001.level", Level.Replace("9", "0"));
        Assert.Empty(workshop.Build(new LevelsPacker()).Mistakes);

        workshop.Write("content/levels/Test/level-0001.level", Level);
        Assert.Contains("level: Moves", Assert.Single(workshop.Build(new LevelsPacker()).Mistakes).Message);
    }
}
