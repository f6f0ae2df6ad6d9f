using Engine;
using Engine.Particles;
using Engine.Sound;
using Modules.Match3;
using Quenlith.Match3;

namespace Quenlith.Tests.Match3;

public class BoxesTest : DamageTest
{
    static List<string> PartNames => ObjectAt(0, 0).BigObjectComponent!.PartsObjects.ConvertAll(part => part.Part.Owner.Name);

    [Fact]
    public void ABoxOfDrawingsLosesItsLastPartAtEachHitAndLeavesOnce()
    {
        Play(Level("R G\n. .\nDrawingsBox .").Goal(ObjectType.DrawingsBox, 9));
        var box = ObjectAt(0, 0);
        var kills = 0;
        Board.ObjectsPool.BoardObjectKilled += killed => kills += killed == box ? 1 : 0;

        Strike(1, 1);
        Assert.Equal(["BigObjectPart1", "BigObjectPart2", "BigObjectPart3"], PartNames);
        Assert.Equal([9], GoalCounts);
        WaitUntil(() => GoalCounts[0] == 8);

        for (var hit = 0; hit < 5; hit++)
            Strike(0, 0);
        WaitUntil(() => AudioManager.Instance.ActiveSfx.Contains(Resources.Load<SoundClip>("Sounds/BoxLeaves")));
        Settle();

        Assert.Equal([5], GoalCounts);
        Assert.Equal(1, kills);
        AssertCells(". .\n. .\nR G");
    }

    [Theory]
    [InlineData("DrawingsBox", 2)]
    [InlineData("PaintsBox", 3)]
    public void AMatchAlongTwoCellsCountsTwiceForDrawingsAndOnceForPaints(string box, int partsLeft)
    {
        Play(Level($"R R G R\n. . # #\n{box} . # #"));

        Swap(3, 2, Direction.Left);

        Assert.Equal(partsLeft, PartNames.Count);
    }

    [Fact]
    public void PaintsTakeTheColoursThatSpawnAndTheHammerKnocksOffTwo()
    {
        Play(Level(". .\nPaintsBox .").Spawning("RB"));
        Assert.Equal(4, ObjectAt(0, 0).BigObjectWithPartsInfo!.Count(color => color is ObjectColor.Red or ObjectColor.Blue));

        Strike(0, 0, new DamageInfo { inLevelBoosterType = InLevelBoosterType.Hammer });

        Assert.Equal(2, PartNames.Count);
    }

    [Fact]
    public void AKnockedJarSpillsItsOwnColour()
    {
        var level = Level(". .\nPaintsBox .");
        level.CellAt(0, 0).Content!.bigObjectParts = [ObjectColor.Red, ObjectColor.DarkBlue];
        Play(level);

        Strike(0, 0);
        WaitUntil(() => Scenes.FindObject("PaintSplash") is not null);

        Assert.Equal([Palette.Of(ObjectColor.DarkBlue)], Scenes.FindObject("PaintSplash")!.Get<ParticleSystem>().colors);
    }

    [Fact]
    public void AJarCanPaintThePiecesInItsColour()
    {
        var level = new TextLevel(". . # # # # # # #\nPaintsBox . G # B+Crate # Y Y #\n# # # # # # # # #");
        level.CellAt(0, 1).Content!.bigObjectParts = [ObjectColor.Red];
        Open(level);
        var box = ObjectAt(0, 1);

        Assert.True(((BigObjectWithParts)box.UseModule.ExternalLogic!).MadeSpecialAction(Board, box.BigObjectComponent!.PartsObjects[0], null));
        WaitUntil(() => !Board.Cells().Any(cell => cell.IsBonusLocked()));

        Assert.Equal(["R", "B+Crate", "R", "R"], [Describe(2, 1), Describe(4, 1), Describe(6, 1), Describe(7, 1)]);
    }
}
