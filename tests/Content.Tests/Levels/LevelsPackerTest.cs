using Content.Levels;

namespace Content.Tests.Levels;

public class LevelsPackerTest
{
    const string Level =
        """
        {
          "Targets": [{ "$type": "Modules.Match3.Data.ObjectTargetData, Modules.Match3", "Count": 3 }],
          "MaxMoves": 9,
          "SpawnChances": [1, 1, 1, 0, 0, 0, 0],
          "Board": {
            "Width": 1,
            "Height": 2,
            "Cells": [
              {},
              { "HaveSpawner": true }]
          }
        }
        """;

    [Theory]
    [InlineData("\"Count\": 3", "\"Count\": 0", 2, "goal 0: Goals")]
    [InlineData("{},", "{ \"Content\": { \"Type\": 13 } },", 9, "cell 0,0: Layers")]
    [InlineData("\"MaxMoves\"", "\"MaxMovez\"", 3, "a member that levels have")]
    [InlineData("ObjectTargetData", "Wish", 1, "Wish")]
    public void AMistakeIsToldWithItsPlace(string right, string wrong, int line, string expected)
    {
        using var workshop = new Workshop().Write("content/levels/info.json", "{}").Write("content/levels/expected-findings.json", "{}")
            .Write("content/levels/Main/level-0001.json", Level.Replace(right, wrong));

        var message = Assert.Single(workshop.Build(new LevelsPacker()).Mistakes).Message;

        Assert.StartsWith($"{workshop.PathOf("content/levels/Main/level-0001.json")}({line},", message);
        Assert.Contains(expected, message);
    }

    [Fact]
    public void ALevelThatBreaksARuleOnPurposeMustGoOnBreakingIt()
    {
        using var workshop = new Workshop().Write("content/levels/info.json", "{}")
            .Write("content/levels/expected-findings.json", """{ "Test/1": ["level: Moves"] }""")
            .Write("content/levels/Test/level-0001.json", Level.Replace("9", "0"));
        Assert.Empty(workshop.Build(new LevelsPacker()).Mistakes);

        workshop.Write("content/levels/Test/level-0001.json", Level);
        Assert.Contains("level: Moves", Assert.Single(workshop.Build(new LevelsPacker()).Mistakes).Message);
    }
}
