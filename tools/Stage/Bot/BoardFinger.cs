using System.Numerics;
using Engine;
using Engine.Interface;
using Engine.Touch;
using Modules.Match3;

namespace Stage.Bot;

/// <summary>Touches the cells of a board on the screen, as a player does.</summary>
sealed class BoardFinger(RunningGame game, Board board)
{
    /// <summary>Screen pixels; more than the board needs to see a swipe, however small its cells are.</summary>
    const float SwipeLength = 100;

    /// <summary>A cell outside the picture, such as a spawner below the board, can lie under a tool's button. It isn't touched.</summary>
    internal void Perform(BotMove move)
    {
        if (IsUnderButton(move.From) || move.IsByTaps && IsUnderButton(move.To))
        {
            game.Step();
            return;
        }

        if (!move.IsByTaps)
        {
            Swipe(move.From, move.To - move.From);
            return;
        }

        Tap(move.From);
        Tap(move.To);
    }

    internal void Tap(Vector2Int cell)
    {
        Input.Press(PointOf(cell));
        game.Step();
        Input.Lift();
        game.Step();
    }

    void Swipe(Vector2Int cell, Vector2Int step)
    {
        var start = PointOf(cell);
        Input.Press(start);
        game.Step();
        Input.MoveTo(EndOfSwipe(cell, step));
        game.Step();
        Input.Lift();
        game.Step();
    }

    bool IsUnderButton(Vector2Int cell) => Picking.At(PointOf(cell))?.FindInParents<Button>() is not null;

    internal Vector2 EndOfSwipe(Vector2Int cell, Vector2Int step) => PointOf(cell) + new Vector2(step.x, step.y) * SwipeLength;

    internal Vector2 PointOf(Vector2Int cell) =>
        Match3Camera.WorldToScreenPoint(board.Transform.TransformPoint(board.CoordsToLocalPosition(cell.x, cell.y))).AsVector2();
}
