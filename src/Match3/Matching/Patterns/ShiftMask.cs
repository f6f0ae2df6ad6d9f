using Engine;

namespace Modules.Match3;

/// <summary>Reads a pattern's offsets. An asset stores x in row 0 and y in row 1; a rotated pattern interleaves them: x0, y0, x1, y1.</summary>
public static class ShiftMask
{
    public static int CellCount(int[] shiftMask) => shiftMask.Length / MatchPattern.MaskWidth;

    public static IEnumerable<Vector2Int> Offsets(int[] shiftMask)
    {
        for (var i = 0; i < CellCount(shiftMask); i++)
            yield return new Vector2Int(shiftMask[i * MatchPattern.MaskWidth], shiftMask[i * MatchPattern.MaskWidth + 1]);
    }

    /// <summary>The smallest offset in a row of an asset's mask. The anchor counts, so it is never above 0.</summary>
    public static int MinShiftPoint(int[,] shiftMask, int dimension) => Row(shiftMask, dimension).Append(0).Min();

    /// <summary>The largest offset in a row of an asset's mask. The anchor counts, so it is never below 0.</summary>
    public static int MaxShiftPoint(int[,] shiftMask, int dimension) => Row(shiftMask, dimension).Append(0).Max();

    static IEnumerable<int> Row(int[,] shiftMask, int dimension) => Enumerable.Range(0, shiftMask.GetLength(1)).Select(i => shiftMask[dimension, i]);
}
