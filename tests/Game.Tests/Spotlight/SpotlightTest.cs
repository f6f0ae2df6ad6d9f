using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Touch;
using Modules.Match3;
using Quenlith.BoardAnalysis;
using Quenlith.Match3;
using Quenlith.Match3.Fading;
using Quenlith.Tests.Match3;

namespace Quenlith.Tests.Spotlight;

public sealed class SpotlightTest : BoardTest
{
    const string Level = """
        R G R B
        B R Y G
        Y B G Y
        """;

    static FadeManager Spotlight => FadeManager.Instance;

    [Fact]
    public void TheHolesOfRandomRegionsShowTheirCellsAndNothingOutside()
    {
        Play(string.Join('\n', Enumerable.Repeat("? ? ? ? ? ? ?", 7)));
        var random = new System.Random(1);
        for (var round = 0; round < 60; round++)
        {
            var cells = Board.Cells().ToList().Where(_ => random.Next(100) < 55).ToList();
            Spotlight.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: true);
            CutAround(cells);
            Spotlight.FadeIn();
            Step();

            Assert.All(cells, cell => Assert.False(IsDark(cell)));
            Assert.All(Board.Cells().ToList().Except(cells).Where(cell => cell.X is 0 or 6 || cell.Y is 0 or 6), cell => Assert.True(IsDark(cell)));
        }

        Assert.Empty(Errors);
    }

    [Fact]
    public void OnlyTouchesInsideTheHolesReachTheBoard()
    {
        Play(Level);
        var clicks = 0;
        Spotlight.OnFadeClicked += () => clicks++;
        CutAround([Board[1, 1], Board[1, 2]]);
        Spotlight.FadeIn();

        Swap(2, 2, Direction.Down);
        Assert.Equal((1, 0), (clicks, Session.MovesMake));

        Swap(1, 1, Direction.Up);
        Assert.Equal((1, 1), (clicks, Session.MovesMake));
    }

    [Fact]
    public void TouchZonesCoverAllButTheHolesWhereverTheyLie()
    {
        var random = new System.Random(1);
        for (var round = 0; round < 200; round++)
        {
            var builder = new FadeCatcherBuilder(Rect.FromSize(0, 0, 100, 100));
            var holes = Enumerable.Range(0, 3).Select(_ => Rect.FromSize(Tens(-1, 9), Tens(-1, 9), Tens(1, 6), Tens(1, 6))).ToList();
            holes.ForEach(builder.AddHole);
            var zones = builder.FetchZones().ToList();

            foreach (var point in Enumerable.Range(0, 100).Select(i => new Vector2(i % 10 * 10 + 5, i / 10 * 10 + 5)))
                Assert.Equal(holes.Any(hole => hole.Contains(point)) ? 0 : 1, zones.Count(zone => zone.Contains(point)));
        }

        float Tens(int least, int most) => 10 * random.Next(least, most);
    }

    [Fact]
    public void AFadeInOvertakesAFadeOutAndANewOverlayEndsTheOldOne()
    {
        Play(Level);
        var calls = 0;
        Spotlight.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: false, () => calls++);
        Spotlight.FadeIn(() => calls++);
        Pass(0.5f);
        Assert.Equal((2, true), (calls, Spotlight.IsShown));

        Spotlight.InitFadeManager(TarvoMatch3ExternalManager.Instance.Match3GameScreen!.fadeSettings);
        Assert.Equal(Board.Owner, Picking.At(ScreenPointOf(1, 1)));
    }

    [Fact]
    public void AFadeStillCallsBackWhenItsScreenHasGone()
    {
        Play(Level);
        Leave();
        var calls = 0;

        Spotlight.FadeIn(() => Spotlight.FadeOut(isRemoveAllObjectsImmune: true, isImmediately: false, () => calls++));
        Pass(1);

        Assert.Equal(1, calls);
        Assert.Empty(Errors);
    }

    static void CutAround(List<Cell> cells)
    {
        var definer = new RegionDefiner(Board) { Cells = [.. cells] };
        definer.DefineRegions(isLevelPart: true, checkDiagonals: false);
        foreach (var region in definer.Regions)
        {
            var walk = new CellPolygonCreator(Board, Vector2Int.Up);
            walk.SetRegion(region);
            Spotlight.CutHoles(PositionsOf(walk.SearchPolygonCells()), PositionsOf(region), Board.HalfCellSize(), isNeedTranslatePosition: true);
        }

        static IEnumerable<Vector3> PositionsOf(List<Cell> cells) => cells.Select(cell => cell.Transform.Position);
    }

    static bool IsDark(Cell cell)
    {
        var point = BoardSpace.ToInterface(cell.Transform.Position) + new Vector3(0.3f, 0.7f, 0);
        var mesh = Spotlight.SmoothPolygonMesh!.Get<MeshGraphic>().Mesh!;
        return mesh.Indices.ToArray().Select(index => mesh.Vertices[index].position - point).Chunk(3)
            .Any(corners => Math.Abs(Enumerable.Range(0, 3).Sum(i => Math.Sign(Vector3.Cross(corners[i], corners[(i + 1) % 3]).Z))) == 3);
    }
}
