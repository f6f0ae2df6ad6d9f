namespace Modules.Match3;

/// <summary>A cell at (1, 1) and its eight neighbours; an entry is null where the board has no cell.</summary>
sealed class Cells3x3
{
    internal const int Size = 3;

    readonly Cell?[] data = new Cell?[Size * Size];

    internal Cell? HostCell => this[1, 1];

    /// <summary>Outside the region it reads null and ignores writes.</summary>
    internal Cell? this[int x, int y]
    {
        get => IsValid(x, y) ? data[GetPlainId(x, y)] : null;
        set
        {
            if (IsValid(x, y))
                data[GetPlainId(x, y)] = value;
        }
    }

    internal bool IsEmpty() => Array.TrueForAll(data, static cell => cell is null);

    static int GetPlainId(int x, int y) => x + Size * y;

    static bool IsValid(int x, int y) => x is >= 0 and < Size && y is >= 0 and < Size;
}
