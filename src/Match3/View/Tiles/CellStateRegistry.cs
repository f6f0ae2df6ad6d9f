namespace Modules.Match3;

/// <summary>The dirty marks of a tiled layer: one for each cell of the board and of the ring around it. All are set at first.</summary>
public sealed class CellStateRegistry
{
    const int Margin = 1;

    readonly RebuildType[] marks;
    readonly int width;
    readonly int height;

    public CellStateRegistry(int width, int height)
    {
        this.width = width;
        this.height = height;
        marks = new RebuildType[(width + 2 * Margin) * (height + 2 * Margin)];
        ResetTo(RebuildType.Rebuild);
    }

    public bool DoesNeedAnyRebuild { get; private set; }

    public void ResetTo(RebuildType rebuildType)
    {
        Array.Fill(marks, rebuildType);
        DoesNeedAnyRebuild = rebuildType == RebuildType.Rebuild;
    }

    public bool DoesNeedRebuild(int cellX, int cellY) => marks[IndexOf(cellX, cellY)] == RebuildType.Rebuild;

    /// <summary>Marks the 3 x 3 cells around the nearest cell of the board.</summary>
    public void RegisterNeedRebuild(int cellX, int cellY)
    {
        cellX = Math.Clamp(cellX, 0, width - 1);
        cellY = Math.Clamp(cellY, 0, height - 1);
        DoesNeedAnyRebuild = true;
        for (var y = cellY - 1; y <= cellY + 1; y++)
            for (var x = cellX - 1; x <= cellX + 1; x++)
                marks[IndexOf(x, y)] = RebuildType.Rebuild;
    }

    int IndexOf(int cellX, int cellY) => cellX + Margin + (cellY + Margin) * (width + 2 * Margin);
}
