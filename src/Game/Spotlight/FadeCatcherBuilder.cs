using System.Numerics;
using Engine;

namespace Quenlith.Match3.Fading;

/// <summary>
/// Splits a rectangle into smaller ones that cover all of it except some holes. Each node of the tree is split at most once.
/// </summary>
public sealed class FadeCatcherBuilder(Rect rect)
{
    /// <summary>Overlaps and strips no wider than this don't count.</summary>
    const float Delta = 2;

    readonly List<FadeCatcherBuilder> childs = [];
    bool isUsed = true;

    public void AddHole(Rect hole)
    {
        if (!rect.Overlaps(hole.Grow(-Delta)))
            return;

        if (isUsed)
            Devide(hole.Intersect(rect));
        else
            childs.ForEach(child => child.AddHole(hole));
    }

    public IEnumerable<Rect> FetchZones() => isUsed ? [rect] : childs.SelectMany(child => child.FetchZones());

    /// <summary>Leaves the strips above, right of, below and left of the hole, as a pinwheel around it.</summary>
    void Devide(Rect hole)
    {
        isUsed = false;
        AddStrip(rect.Max.Y - hole.Max.Y, new Vector2(hole.Min.X, hole.Max.Y), rect.Max);
        AddStrip(rect.Max.X - hole.Max.X, new Vector2(hole.Max.X, rect.Min.Y), new Vector2(rect.Max.X, hole.Max.Y));
        AddStrip(hole.Min.Y - rect.Min.Y, rect.Min, new Vector2(hole.Max.X, hole.Min.Y));
        AddStrip(hole.Min.X - rect.Min.X, new Vector2(rect.Min.X, hole.Min.Y), new Vector2(hole.Min.X, rect.Max.Y));
    }

    void AddStrip(float thickness, Vector2 min, Vector2 max)
    {
        if (thickness > Delta)
            childs.Add(new FadeCatcherBuilder(new Rect(min, max)));
    }
}
