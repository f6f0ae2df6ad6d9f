using Engine;

namespace Modules.Match3;

/// <summary>Reads the offsets of a turned pattern, which are stored interleaved: x0, y0, x1, y1 and so on.</summary>
public static class ShiftMask
{
    public static int CellCount(int[] shiftMask) => shiftMask.Length / MatchPattern.MaskWidth;

    public static IEnumerable<Vector2Int> Offsets(int[] shiftMask)
    {
        for (var i = 0; i < CellCount(shiftMask); i++)
            yield return new Vector2Int(shiftMask[i * MatchPattern.MaskWidth], shiftMask[i * MatchPattern.MaskWidth + 1]);
    }
}
