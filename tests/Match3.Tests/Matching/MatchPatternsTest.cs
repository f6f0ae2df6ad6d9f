using Engine;

namespace Modules.Match3.Tests;

public class MatchPatternsTest : Match3Test
{
    readonly MatchPatternController controller = new SceneObject("Board").Add<MatchPatternController>();

    public MatchPatternsTest() => controller.Initialize();

    /// <summary>A hint must not show a move that clears nothing, or something else than it stands for.</summary>
    [Fact]
    public void EveryMoveCompletesAShapeOfItsKind()
    {
        var complete = controller.MatchPatterns;
        foreach (var move in controller.PossibleMatchPatterns.Where(move => move.CurrentPatternType != MatchType.BoostersMerge))
        {
            var cells = CellsOf(move, Vector2Int.Zero);
            Assert.True(cells.Remove(move.CurrentMovePoint) && cells.Add(move.CurrentMatchPoint), move.Name);

            var anchors = from x in Enumerable.Range(-4, 9) from y in Enumerable.Range(-4, 9) select new Vector2Int(x, y);
            Assert.True(anchors.Any(anchor => complete.Exists(shape => shape.CurrentPatternType == move.CurrentPatternType
                && shape.Priority == move.Priority && CellsOf(shape, anchor).SetEquals(cells))), $"{move.Name} as {move.CurrentPatternType}");
        }
    }

    [Fact]
    public void EachOrientationIsACopyThatStaysAsItWasTurned()
    {
        var lines = controller.MatchPatterns.FindAll(shape => shape.Name == "Line3");

        Assert.Equal([MatchType.HorizontalLine3, MatchType.VerticalLine3], lines.ConvertAll(line => line.CurrentPatternType));
        lines[1].Reset();
        lines[1].GetShifts(5, 5, 2, out var x, out var y);
        Assert.Equal((5, 7), (x, y));

        var priorities = controller.PossibleMatchPatterns.ConvertAll(move => move.Priority);
        Assert.Equal(priorities.Order(), priorities);
        Assert.Equal(14 * 4, priorities.Count);
    }

    static HashSet<Vector2Int> CellsOf(MatchPattern pattern, Vector2Int anchor)
    {
        var cells = new HashSet<Vector2Int>();
        for (var i = 0; i < pattern.MaskHeight; i++)
        {
            pattern.GetShifts(anchor.x, anchor.y, i, out var x, out var y);
            cells.Add(new Vector2Int(x, y));
        }
        return cells;
    }
}
