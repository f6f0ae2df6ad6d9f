using System.Numerics;

namespace Engine.Interface;

/// <summary>Places its children in cells of one size, row by row from the upper left.</summary>
public sealed class Grid : Layout
{
    [Stored] Vector2 cellSize = new(100);
    [Stored] Vector2 spacing;
    [Stored] int columns;

    public Vector2 CellSize
    {
        get => cellSize;
        set => Set(ref cellSize, value);
    }

    /// <summary>The horizontal and vertical gap between cells.</summary>
    public Vector2 Spacing
    {
        get => spacing;
        set => Set(ref spacing, value);
    }

    /// <summary>The number of columns; 0 for as many as fit.</summary>
    public int Columns
    {
        get => columns;
        set => Set(ref columns, value);
    }

    private protected override float MeasureWidth() => Length(columns > 0 ? columns : items.Count, cellSize.X, spacing.X);

    private protected override float MeasureHeight(float width)
    {
        var inRow = CellsIn(width);
        return Length((items.Count + inRow - 1) / inRow, cellSize.Y, spacing.Y);
    }

    private protected override void Arrange(Vector2 available)
    {
        var inRow = CellsIn(available.X);
        var left = (available.X - Length(Math.Min(inRow, items.Count), cellSize.X, spacing.X)) * Alignment.X;
        var top = (available.Y - MeasureHeight(available.X)) * (1 - Alignment.Y);
        var step = cellSize + spacing;
        for (var i = 0; i < items.Count; i++)
            Put(items[i], left + i % inRow * step.X, top + i / inRow * step.Y, cellSize.X, cellSize.Y);
    }

    int CellsIn(float width) =>
        columns > 0 ? columns : Math.Max(1, (int)((width + spacing.X) / (cellSize.X + spacing.X) + 0.001f));

    static float Length(int count, float size, float space) => count == 0 ? 0 : count * size + (count - 1) * space;
}
