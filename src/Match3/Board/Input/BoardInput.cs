using System.Numerics;
using Engine;
using Engine.Touch;

namespace Modules.Match3;

/// <summary>Turns touches on a board into swaps, by a swipe or by two taps on neighbouring cells, and into tap reactions.</summary>
sealed class BoardInput(Board board)
{
    DragGesture panGesture = null!;
    Vector2 dragStarted;

    // Recorded at the press, since a shaking camera may move another cell, or none, under the same screen point.
    Vector2Int pressedCoords;

    // The first cell of a swap by two taps.
    Vector2Int? firstCoords;

    /// <summary>Makes the built grid catch touches.</summary>
    public void AddGestures()
    {
        board.Add<BoxCollider>().size = new Vector2(board.Width, board.Height) * Cell.Size;
        board.Add<TapGesture>().Tapped += OnTapped;
        panGesture = board.Add<DragGesture>();
        panGesture.Dragged += OnDragged;
        board.Add<PressGesture>().Pressed += OnPressed;
        Match3BackgroundManager.InstanceIfExist?.BackgroundImage.OnBackgroundImageTap += OnBackgroundTapped;
    }

    /// <summary>A tap uses the armed tool, or else selects the cell or swaps it with the selected one. False when no cell took it.</summary>
    public bool TryProcessCellTap(int x, int y)
    {
        if (TryUseTool(x, y))
            return true;

        var cell = board.GetCell(x, y);
        TrySwapByTap(cell, new Vector2Int(x, y));
        if (cell is not { IsActive: true })
            return false;

        PlayTapReaction(cell);
        return true;
    }

    /// <summary>Forgets the first cell of a swap by two taps.</summary>
    public void DropSelection(Cell? touchedCell = null)
    {
        firstCoords = null;
        board.RaiseCellTapped(touchedCell, isSelected: false);
    }

    /// <summary>The direction of a swipe between two screen points, preferring horizontal; None for a short one.</summary>
    static Direction CalculateDirection(Vector2 startScreenPosition, Vector2 finishScreenPosition) =>
        (finishScreenPosition - startScreenPosition) switch
        {
            { X: < -MoveModule.SwapThreshold } => Direction.Left,
            { X: > MoveModule.SwapThreshold } => Direction.Right,
            { Y: < -MoveModule.SwapThreshold } => Direction.Down,
            { Y: > MoveModule.SwapThreshold } => Direction.Up,
            _ => Direction.None,
        };

    /// <summary>The direction from a cell to its neighbour; None for any other cell.</summary>
    static Direction CalculateDirection(Vector2Int startCoord, Vector2Int targetCoord)
    {
        var direction = DirectionExtensions.Along(targetCoord - startCoord);
        return startCoord + direction.ToStep() == targetCoord ? direction : Direction.None;
    }

    void OnPressed(Vector2 screenPosition)
    {
        dragStarted = screenPosition;
        pressedCoords = ToCoords(screenPosition);
        var canDrag = board.IsCellInLevelPart(pressedCoords.x, pressedCoords.y)
            && board[pressedCoords] is { IsInactiveOrEmpty: false, DenyContentToBeMoved: false };
        if (!canDrag)
            panGesture.Cancel();
    }

    void OnDragged(Vector2 screenPosition)
    {
        if (!board.IsActiveInput)
            return;

        board.HintManager.HideHint(isImmediately: false);
        DropSelection(board[pressedCoords]);

        var direction = CalculateDirection(dragStarted, screenPosition);
        if (direction == Direction.None)
            return;

        board.TryMatch(pressedCoords, direction);
        panGesture.Cancel();
    }

    void OnTapped(Vector2 screenPosition)
    {
        // The finger may have been lifted just beside the board.
        var (x, y) = ToCoords(screenPosition);
        if (board.IsActiveInput && board.IsCorrectCellId(x, y))
            TryProcessCellTap(x, y);
    }

    void OnBackgroundTapped()
    {
        var isPlayGoingOn = !board.IsNoMoreMoves && !board.TargetManager.AreAllTargetsDone && Match3LevelsManager.Host.IsTurnEndActionsAvailable;
        if (board.IsActiveInput && !board.Parts.IsCameraMoving && isPlayGoingOn)
            BoostersManager.ResetInLvlBooster();
    }

    bool TryUseTool(int x, int y)
    {
        var wereTargetsUpdated = board.Parts.AreTargetsUpdated;
        if (board.TargetManager.AreAllTargetsDone || !board.BoostersManager.TryUseInLvlBooster(x, y, BeforeStrike, AfterStrike))
            return false;

        board.HintManager.HideHint(isImmediately: false);
        DropSelection();
        return true;

        void BeforeStrike() => board.Parts.AreTargetsUpdated = false;

        void AfterStrike()
        {
            board.Turn.MarkPlayerTurn();
            board.Parts.AreTargetsUpdated |= wereTargetsUpdated;
            board.ProcessTurn();
        }
    }

    void TrySwapByTap(Cell? cell, Vector2Int coords)
    {
        if (firstCoords is { } first && CalculateDirection(first, coords) is var direction and not Direction.None)
        {
            firstCoords = null;
            board.HintManager.HideHint(isImmediately: false);
            board.TryMatch(first, direction);
        }
        else
        {
            var canSelect = cell is { IsSuitableForMatch: true, DenyContentToBeMoved: false } && coords != firstCoords;
            firstCoords = canSelect ? coords : null;
        }
        board.RaiseCellTapped(cell, isSelected: firstCoords is not null);
    }

    static void PlayTapReaction(Cell cell)
    {
        if (cell.Spawner is { } spawner)
            spawner.ProcessTap();
        else if (cell.Content is { Protections: [.., var topmost] } covered)
            topmost.VisualComponent.ProcessTap(covered);
        else
            cell.Content?.VisualComponent.ProcessTap(null);
    }

    Vector2Int ToCoords(Vector2 screenPosition) =>
        board.LocalPositionToCoords(Match3Camera.ScreenToLocalPosition(new Vector3(screenPosition, 0), board.Transform));
}
