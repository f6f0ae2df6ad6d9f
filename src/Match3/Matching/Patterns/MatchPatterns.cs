using Engine;
using static Modules.Match3.MatchType;

namespace Modules.Match3;

/// <summary>The definitions of all shapes.</summary>
public static class MatchPatterns
{
    /// <summary>
    /// Complete matches. Boosters side by side are not among them: they would fire by themselves whenever pieces come to rest.
    /// </summary>
    public static IReadOnlyList<MatchPattern> Complete =>
    [
        Shape("Line5", 60, 2, HorizontalLine5, VerticalLine5, booster: 2, (0, 0), (1, 0), (2, 0), (3, 0), (4, 0)),
        Shape("Cross", 50, 1, XCross, XCross, booster: 0, (0, 0), (1, 0), (0, 1), (-1, 0), (0, -1)),
        Shape("Tee", 45, 4, TCross, TCross, booster: 0, (0, 0), (1, 0), (-1, 0), (0, -1), (0, -2)),
        Shape("Corner", 40, 4, LCross, LCross, booster: 0, (0, 0), (1, 0), (2, 0), (0, 1), (0, 2)),
        Shape("Line4", 30, 2, HorizontalLine4, VerticalLine4, booster: 1, (0, 0), (1, 0), (2, 0), (3, 0)),
        Shape("Square", 20, 1, Square4, Square4, booster: -1, (0, 0), (1, 0), (0, 1), (1, 1)),
        Shape("Line3", 10, 2, HorizontalLine3, VerticalLine3, booster: -1, (0, 0), (1, 0), (2, 0)),
    ];

    /// <summary>
    /// Moves, each in four orientations: the piece at (0, 0) goes to the target, the others already lie right.
    /// Mirrored forms are shapes of their own. No single swap completes a cross.
    /// </summary>
    public static IReadOnlyList<MatchPattern> Possible =>
    [
        Move("Line3Gap", 10, HorizontalLine3, VerticalLine3, to: (1, 0), (2, 0), (3, 0)),
        Move("Line3EndFromAbove", 10, HorizontalLine3, VerticalLine3, to: (0, -1), (1, -1), (2, -1)),
        Move("Line3EndFromBelow", 10, HorizontalLine3, VerticalLine3, to: (0, 1), (1, 1), (2, 1)),
        Move("Line3Middle", 10, HorizontalLine3, VerticalLine3, to: (0, -1), (-1, -1), (1, -1)),
        Move("Line4SecondCell", 30, HorizontalLine4, VerticalLine4, to: (0, -1), (-1, -1), (1, -1), (2, -1)),
        Move("Line4ThirdCell", 30, HorizontalLine4, VerticalLine4, to: (0, -1), (-2, -1), (-1, -1), (1, -1)),
        Move("Line5Middle", 60, HorizontalLine5, VerticalLine5, to: (0, -1), (-2, -1), (-1, -1), (1, -1), (2, -1)),
        Move("SquareRight", 20, Square4, Square4, to: (0, -1), (0, -2), (1, -1), (1, -2)),
        Move("SquareLeft", 20, Square4, Square4, to: (0, -1), (0, -2), (-1, -1), (-1, -2)),
        Move("Tee", 45, TCross, TCross, to: (0, -1), (-1, -1), (1, -1), (0, -2), (0, -3)),
        Move("CornerRight", 40, LCross, LCross, to: (0, -1), (0, -2), (0, -3), (1, -1), (2, -1)),
        Move("CornerLeft", 40, LCross, LCross, to: (0, -1), (0, -2), (0, -3), (-1, -1), (-2, -1)),
        Pair(new MatchPattern { Name = "TwoBoosters", priority = 70 }),
        Pair(new RainbowMatchPattern { Name = "ColorBallAndPiece", priority = 80 }),
    ];

    /// <summary>Registers the shapes under the resource folders that the board loads them from.</summary>
    public static void Register()
    {
        foreach (var pattern in Complete)
            Resources.Register($"{MatchPatternController.MatchPatternsPath}/{pattern.Name}", () => pattern);
        foreach (var pattern in Possible)
            Resources.Register($"{MatchPatternController.PossibleMatchPatternsPath}/{pattern.Name}", () => pattern);
    }

    static MatchPattern Shape(
        string name, int priority, int orientations, MatchType horizontal, MatchType vertical, int booster,
        params (int x, int y)[] cells) =>
        new()
        {
            Name = name,
            priority = priority,
            availableRotationsCount = orientations,
            horizontalPatternType = horizontal,
            verticalPatternType = vertical,
            boosterCreationAnchorShiftId = booster,
            patternShiftMask = Mask(cells),
        };

    static MatchPattern Move(
        string name, int priority, MatchType horizontal, MatchType vertical, (int x, int y) to, params (int x, int y)[] others)
    {
        var move = Shape(name, priority, 4, horizontal, vertical, booster: -1, [(0, 0), .. others]);
        move.isPossiblePattern = true;
        move.patternMatchPoint = new Vector2Int(to.x, to.y);
        return move;
    }

    static MatchPattern Pair(MatchPattern pair)
    {
        pair.availableRotationsCount = 4;
        pair.horizontalPatternType = pair.verticalPatternType = BoostersMerge;
        pair.patternShiftMask = Mask((0, 0), (1, 0));
        pair.isPossiblePattern = true;
        pair.patternMatchPoint = Vector2Int.Right;
        return pair;
    }

    static int[,] Mask(params (int x, int y)[] cells)
    {
        var mask = new int[MatchPattern.MaskWidth, cells.Length];
        for (var i = 0; i < cells.Length; i++)
            (mask[0, i], mask[1, i]) = cells[i];
        return mask;
    }
}
