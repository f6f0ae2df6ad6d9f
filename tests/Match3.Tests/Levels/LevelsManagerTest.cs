using Engine;
using Engine.Storage;
using Modules.Match3.Data;

namespace Modules.Match3.Tests;

public class LevelsManagerTest : Match3Test
{
    readonly List<string> reads = [];

    public LevelsManagerTest()
    {
        Resources.Register(LevelsLibrary.AssetName, () => new LevelsLibrary { dict = { ["Main"] = 12345, ["Test"] = 30 } });
        Levels.match3ExternalManager = new SceneObject("Host").Add<Match3ExternalManager>();
        Levels.ExternalManager.ActiveBranch = LevelsLibrary.BranchTest;
    }

    [Theory]
    [InlineData(7, "Main", "Levels/Main/level-0007")]
    [InlineData(12345, "Main", "Levels/Main/level-12345")]
    [InlineData(0, "Main", "Levels/Main/level-0001")]
    [InlineData(42, "Test", "Levels/Test/level-0030")]
    public void NumbersOutsideTheBranchGiveItsFirstOrLastLevel(int number, string branch, string path) =>
        Assert.Equal(path, Match3LevelsManager.GetLevelPath(number, branch));

    [Fact]
    public void ALevelIsReadOnceUntilAnotherIs()
    {
        var first = Levels.GetCurrentLevel(3, Read);
        Assert.Same(first, Levels.GetCurrentLevel(3, Read));
        Assert.Null(Levels.GetCurrentLevel(31, Read));
        Levels.GetLevel(3, Read, "Main");
        Assert.NotSame(first, Levels.GetCurrentLevel(3, Read));
        Assert.Equal(["Levels/Test/level-0003", "Levels/Main/level-0003", "Levels/Test/level-0003"], reads);

        var kept = Levels.GetCurrentLevel(3, Read);
        Assert.Null(Levels.GetLevel(4, (_, _) => null, "Test"));
        Assert.Same(kept, Levels.GetCurrentLevel(3, Read));
    }

    [Fact]
    public void TheFormOfThePackedLevelsIsReadOnceAndHasADefault()
    {
        var info = new Match3LevelsManager.LevelsInfo { isBinary = false, compression = Compression.Zlib };
        Resources.Register(Match3LevelsManager.LevelsInfoPath, () => new TextAsset(StoredBinary.Write(info)));
        Assert.Equal((false, Compression.Zlib), (Levels.GetLevelsInfo().isBinary, Levels.GetLevelsInfo().compression));

        StaticState.Reset();
        Resources.Register(Match3LevelsManager.LevelsInfoPath, () => new TextAsset([1, 2, 3]));
        Assert.Equal((true, Compression.None), (Levels.GetLevelsInfo().isBinary, Levels.GetLevelsInfo().compression));
    }

    LevelData? Read(string path, Match3LevelsManager.LevelsInfo info)
    {
        reads.Add(path);
        return new LevelData();
    }
}
