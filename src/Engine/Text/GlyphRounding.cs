using System.Numerics;
using Clipper2Lib;

namespace Engine.Text;

/// <summary>
/// Makes letters heavier and rounds their corners. Their widths and places stay. Where a thin stroke or a narrow gap would be lost, the
/// whole letter changes less.
/// </summary>
/// <param name="Growth">By how much every edge moves outwards, in pixels.</param>
/// <param name="Radius">That of the corners, in pixels.</param>
public readonly record struct GlyphRounding(float Growth, float Radius)
{
    const float NextStrength = 0.85f;
    const float MinStrength = 0.25f;

    /// <summary>Half of what must be left of a stroke where it is thinnest, in radii.</summary>
    const float MinHalfStroke = 0.45f;

    /// <summary>Half of the narrowest gap that a distance field shows, in pixels.</summary>
    const float MinHalfGap = 0.5f;

    /// <summary>How far ink may recede from a corner, in radii. What recedes further was the end of a stroke.</summary>
    const float MaxRecession = 1;

    const int Decimals = 4;
    const double ArcTolerance = 0.02;

    /// <summary>Returns the new outline, whose contours don't overlap.</summary>
    internal List<GlyphLine> Apply(List<GlyphLine> outline)
    {
        if (this == default || outline.Count == 0)
            return outline;

        var letter = Clipper.Union(ToPaths(outline), [], FillRule.NonZero, Decimals);
        for (var strength = 1f; strength > MinStrength; strength *= NextStrength)
        {
            var weaker = new GlyphRounding(Growth * strength, Radius * strength);
            var rounded = weaker.Round(letter);
            if (weaker.KeepsStrokes(letter, rounded) && !Recedes(letter, rounded))
                return ToLines(rounded);
        }
        return outline;
    }

    /// <summary>Shrinks the letter, which removes its corners, and grows it beyond its former size with round ones.</summary>
    PathsD Round(PathsD letter) => Offset(Offset(letter, Growth - Radius), Radius);

    /// <summary>Whether no stroke is cut or nearly so, and no gap closed.</summary>
    bool KeepsStrokes(PathsD letter, PathsD rounded) =>
        HaveSameParts(letter, Offset(rounded, -Radius * MinHalfStroke)) && HaveSameParts(letter, Offset(rounded, MinHalfGap));

    bool Recedes(PathsD letter, PathsD rounded) =>
        Clipper.Difference(letter, Offset(rounded, Radius * MaxRecession), FillRule.NonZero, Decimals).Count > 0;

    /// <summary>Outer contours wind the other way than holes.</summary>
    static bool HaveSameParts(PathsD one, PathsD other) =>
        one.Count == other.Count && one.Count(Clipper.IsPositive) == other.Count(Clipper.IsPositive);

    static PathsD Offset(PathsD paths, float distance) =>
        Clipper.InflatePaths(paths, distance, JoinType.Round, EndType.Polygon, precision: Decimals, arcTolerance: ArcTolerance);

    static PathsD ToPaths(List<GlyphLine> outline)
    {
        PathsD paths = [];
        Vector2? end = null;
        foreach (var line in outline)
        {
            if (line.From != end)
                paths.Add([]);
            paths[^1].Add(new PointD(line.From.X, line.From.Y));
            end = line.To;
        }
        return paths;
    }

    static List<GlyphLine> ToLines(PathsD paths) =>
        [.. paths.SelectMany(path => path.Select((point, i) => new GlyphLine(ToVector(point), ToVector(path[(i + 1) % path.Count]))))];

    static Vector2 ToVector(PointD point) => new((float)point.x, (float)point.y);
}
