using Engine;
using Modules.Logging;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>Colours a level's random pieces so that the board starts without a line of three or a square of one colour.</summary>
sealed class InitialColorFill(Board board, SpawnData spawnData, bool replaceRandomColored)
{
    const int RandomColorsFillTriesCount = 15;

    /// <summary>The cells that make a line or a square together with the cell at (0, 0).</summary>
    static readonly Vector2Int[][] matchPartners =
    [
        [new(-1, 0), new(-2, 0)],
        [new(1, 0), new(2, 0)],
        [new(0, 1), new(0, 2)],
        [new(0, -1), new(0, -2)],
        [new(0, 1), new(0, -1)],
        [new(-1, 0), new(1, 0)],
        [new(-1, 0), new(-1, 1), new(0, 1)],
        [new(0, 1), new(1, 1), new(1, 0)],
        [new(1, 0), new(1, -1), new(0, -1)],
        [new(0, -1), new(-1, -1), new(-1, 0)],
    ];

    readonly int uniqueColorsCount = spawnData.Objects!.Count(row => row.HasChance);
    readonly List<Cell> candidates = [];
    readonly List<ObjectColor> excludes = [];

    /// <summary>
    /// Plants one possible move, then colours the random-coloured pieces, those with the least choice first.
    /// Without <c>replaceRandomColored</c> it puts placeholder pieces into the empty cells instead.
    /// </summary>
    public void Run()
    {
        board.MatchPatternController.TryCreatePattern(spawnData, replaceRandomColored, board);
        CollectCandidates();

        var hasFilled = true;
        while (hasFilled)
            hasFilled = FillCellsWithoutChoice();

        for (var attempt = 1; attempt <= RandomColorsFillTriesCount; attempt++)
            if (TryFillMultipleColoredCells(isLastAttempt: attempt == RandomColorsFillTriesCount))
                return;
    }

    void CollectCandidates()
    {
        for (var x = 0; x < board.Width; x++)
            for (var y = 0; y < board.Height; y++)
                if (board[x, y] is { IsActiveAndNotSpawner: true } cell && (cell.Content is null || IsLeftToChance(cell.Content)))
                    candidates.Add(cell);
    }

    bool IsLeftToChance(BoardObject content) =>
        content.ColorModule.Enabled
        && (replaceRandomColored ? content.ObjectType == ObjectType.RandomColored : content.Id == Board.RandomColoredId);

    /// <summary>Fills and removes the candidates with at most one colour left; returns whether any had exactly one.</summary>
    bool FillCellsWithoutChoice()
    {
        var hasFilled = false;
        for (var i = candidates.Count - 1; i >= 0; i--)
        {
            var cell = candidates[i];
            var colorsLeft = CalculateExcludesForCell(cell);
            if (colorsLeft > 1)
                continue;

            if (colorsLeft == 1)
                hasFilled = true;
            else
                CustomDebug.LogError($"It's impossible to configure this level without matches: Cell[{cell.X}, {cell.Y}]!!!");
            if (colorsLeft == 1 || replaceRandomColored)
                FillCell(cell);
            candidates.RemoveAt(i);
        }
        return hasFilled;
    }

    /// <summary>One sweep over the remaining candidates; false at a cell without a colour left. The last attempt accepts a match there.</summary>
    bool TryFillMultipleColoredCells(bool isLastAttempt)
    {
        foreach (var cell in candidates)
            if (cell.Content is { ObjectType: ObjectType.Object } piece)
            {
                piece.Color = ObjectColor.None;
                piece.ColorModule.Enabled = true;
            }

        for (var i = candidates.Count - 1; i >= 0; i--)
        {
            if (CalculateExcludesForCell(candidates[i]) <= 0 && !isLastAttempt)
                return false;
            FillCell(candidates[i]);
        }
        return true;
    }

    /// <summary>Collects the colours that would make a match in the cell; returns how many colours that leaves.</summary>
    int CalculateExcludesForCell(Cell cell)
    {
        excludes.Clear();
        foreach (var partners in matchPartners)
            if (CommonColor(cell, partners) is var color and not ObjectColor.None && !excludes.Contains(color))
                excludes.Add(color);
        return uniqueColorsCount - excludes.Count;
    }

    ObjectColor CommonColor(Cell cell, Vector2Int[] offsets)
    {
        var color = ColorAt(cell, offsets[0]);
        foreach (var offset in offsets.AsSpan(1))
            if (ColorAt(cell, offset) != color)
                return ObjectColor.None;
        return color;
    }

    ObjectColor ColorAt(Cell cell, Vector2Int offset)
    {
        var x = cell.X + offset.x;
        var y = cell.Y + offset.y;
        return board.IsCorrectCellId(x, y) && board[x, y].Content is { } content ? content.Color : ObjectColor.None;
    }

    /// <summary>Draws from the table even for a cell that it then leaves as it is.</summary>
    void FillCell(Cell cell)
    {
        var data = spawnData.GetRandomObjectByChance(null, excludes, out var usedDefault)?.ObjectData;
        if (data is null || cell.IsSlaveCell)
            return;

        if (cell.Content is not { } content)
        {
            if (!replaceRandomColored && !usedDefault)
                AddPlaceholder(cell, data);
        }
        else if (replaceRandomColored)
            content.Init(data, appearAnimation: true);
        else
            content.Color = data.Color;
    }

    /// <summary>Bypasses the pool, which an editor's board does not have.</summary>
    static void AddPlaceholder(Cell cell, BoardObjectData data)
    {
        var placeholder = ObjectsPool.Create(cell.Transform, data.Type).Init(data, appearAnimation: true);
        placeholder.Id = Board.RandomColoredId;
        cell.Content = placeholder;
    }
}
