using Engine;
using Modules.Match3;

namespace Stage.Bot;

/// <summary>A swap of one cell's piece with its neighbour.</summary>
sealed record BotMove(Vector2Int From, Vector2Int To)
{
    /// <summary>Whether the board lists it as a possible move.</summary>
    internal bool IsMatch { get; init; }

    /// <summary>Whether it is made by two taps instead of a swipe.</summary>
    internal bool IsByTaps { get; init; }

    internal static BotMove Of(MatchInfo possibleMove) =>
        new(PlaceOf(possibleMove.matchPartObject!), PlaceOf(possibleMove.replacingObject!)) { IsMatch = true };

    public override string ToString() => $"swap {From.x} {From.y} {To.x} {To.y}";

    static Vector2Int PlaceOf(BoardObject piece) => new(piece.Cell!.X, piece.Cell.Y);
}
