using Engine;

namespace Quenlith.Match3;

/// <summary>Merges rectangles that continue each other, so that a row of walls gets one outline.</summary>
public static class RectCombiner
{
    /// <summary>Merges in place until no two are neighbours.</summary>
    public static void CombineWallRects(List<Rect> wallRects)
    {
        while (TryCombine(wallRects)) { }
    }

    /// <summary>Replaces the first pair of neighbours by their union, at the end of the list.</summary>
    public static bool TryCombine(List<Rect> wallRects)
    {
        for (var i = 0; i < wallRects.Count; i++)
            for (var j = i + 1; j < wallRects.Count; j++)
                if (IsNeighboursRect(wallRects[i], wallRects[j]))
                {
                    wallRects.Add(CombineNeighboursRects(wallRects[i], wallRects[j]));
                    wallRects.RemoveAt(j);
                    wallRects.RemoveAt(i);
                    return true;
                }

        return false;
    }

    public static bool IsNeighboursRect(Rect lho, Rect rho) => AreStacked(lho, rho) || AreSideBySide(lho, rho);

    /// <summary>The union of two neighbours; the first rectangle if they are not neighbours.</summary>
    public static Rect CombineNeighboursRects(Rect lho, Rect rho) => IsNeighboursRect(lho, rho) ? lho.Join(rho) : lho;

    static bool AreStacked(Rect a, Rect b) =>
        Floats.AreNearlyEqual(a.Center.X, b.Center.X) && Floats.AreNearlyEqual(a.Width, b.Width) && a.Min.Y <= b.Max.Y && b.Min.Y <= a.Max.Y;

    static bool AreSideBySide(Rect a, Rect b) =>
        Floats.AreNearlyEqual(a.Center.Y, b.Center.Y) && Floats.AreNearlyEqual(a.Height, b.Height) && a.Min.X <= b.Max.X && b.Min.X <= a.Max.X;
}
