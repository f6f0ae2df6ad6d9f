using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Teaches the move of the piece in one given cell to another.</summary>
public class ExactMatchTutorial : CriticalTutorial
{
    public int matchObjectXCord;
    public int matchObjectYCord;
    public int replacingObjectXCord;
    public int replacingObjectYCord;

    protected override bool Fits(MatchInfo move) =>
        StandsOn(move.matchPartObject, matchObjectXCord, matchObjectYCord)
        && StandsOn(move.replacingObject, replacingObjectXCord, replacingObjectYCord);

    static bool StandsOn(BoardObject? piece, int x, int y) => piece?.Cell is { } cell && cell.X == x && cell.Y == y;
}
