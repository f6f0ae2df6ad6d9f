using Engine;
using Modules.Match3;
using Stage.Bot;

namespace Stage.Bursts;

/// <summary>Chooses touches on a board, most of them on what moves, merges or has just appeared.</summary>
sealed class BoardAims(RunningGame game, System.Random random)
{
    const float BusyShare = 0.5f;

    static readonly Vector2Int[] steps = [Vector2Int.Left, Vector2Int.Up, Vector2Int.Right, Vector2Int.Down];

    internal Aim Choose(Board board)
    {
        var finger = new BoardFinger(game, board);
        var busy = board.Cells(isLevelPart: true).ToList().FindAll(IsBusy);
        var cell = busy.Count > 0 && random.NextSingle() < BusyShare ? busy[random.Next(busy.Count)] : null;
        if (board.BoostersManager.SelectedInLvlBoosterType != InLevelBoosterType.None)
        {
            var target = cell is null ? AnyCell(board) : PlaceOf(cell);
            return Aim.At(finger.PointOf(target), $"{board.BoostersManager.SelectedInLvlBoosterType} on {Describe(board, target)}");
        }

        var move = cell is null
            ? new RandomSkill(random.Next()).ChooseMove(board)
            : new BotMove(PlaceOf(cell), PlaceOf(cell) + steps[random.Next(steps.Length)]);
        return new Aim(finger.PointOf(move.From), finger.EndOfSwipe(move.From, move.To - move.From), $"{move} ({Describe(board, move.From)})");
    }

    static bool IsBusy(Cell cell) => cell.Content is
    { IsSpawnDefensed: true } or { FallModule.IsFalling: true } or { MoveModule.IsBusy: true } or { IsMatching: true }
        or { DestroyingType: not DestroyingType.None };

    static Vector2Int PlaceOf(Cell cell) => new(cell.X, cell.Y);

    static string Describe(Board board, Vector2Int place) =>
        board.IsCorrectCellId(place.x, place.y) ? Modules.Match3.Notation.BoardText.Describe(board[place]) : "outside";

    Vector2Int AnyCell(Board board) => board.PartStartCellCoordinates + new Vector2Int(random.Next(board.PartWidth), random.Next(board.PartHeight));
}
