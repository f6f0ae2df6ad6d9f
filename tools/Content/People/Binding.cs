using System.Numerics;
using Content.Pen;
using Engine.Formats;
using SkiaSharp;

namespace Content.People;

/// <summary>
/// A drawing's position on the figure and its bone weights. Reads "bind NAME [x,y] [scale=] [turn=] BONE@y ...": each bone has full
/// weight at its height and blends into the next one down. LEFT+RIGHT@y splits a height between two bones.
/// </summary>
sealed class Binding
{
    readonly record struct Stop(float Y, string Left, string Right);

    readonly Rig rig;
    readonly Matrix3x2 placement;
    readonly Vector2 across;
    readonly float cell;
    readonly List<Stop> stops = [];
    readonly string[] bones;

    public Binding(Statement statement, Rig rig)
    {
        this.rig = rig;
        placement = statement.PlacementAt(statement.Points.FirstOrDefault());
        across = statement.Option("across", new Vector2(-100, 100));
        cell = statement.Option("cell", 48f);
        foreach (var word in statement.Arguments.Skip(1))
            AddStop(word, statement);
        if (stops.Count == 0)
            throw statement.Mistake("at least one bone");

        bones = [.. stops.SelectMany(stop => (string[])[stop.Left, stop.Right]).Distinct()];
    }

    public string FirstBone => bones[0];

    /// <summary>A grid over the piece, without its empty cells. Lower rows are drawn last, so that a forearm covers its upper arm.</summary>
    public MeshRecord MeshOf(Piece piece)
    {
        var bounds = piece.Bounds;
        var columns = Divide(bounds.Left, bounds.Right, []);
        var rows = Divide(bounds.Top, bounds.Bottom, stops.Select(stop => stop.Y));
        var points = new OrderedDictionary<Vector2, int>();
        var triangles = new List<int>();
        for (var row = 1; row < rows.Length; row++)
            for (var column = 1; column < columns.Length; column++)
            {
                var area = new SKRect(columns[column - 1], rows[row - 1], columns[column], rows[row]);
                if (!piece.Covers(area))
                    continue;

                int[] corners =
                    [Point(area.Left, area.Top), Point(area.Right, area.Top), Point(area.Right, area.Bottom), Point(area.Left, area.Bottom)];
                triangles.AddRange(corners[0], corners[1], corners[2], corners[0], corners[2], corners[3]);
            }

        return new MeshRecord
        {
            points = Flatten(points.Keys.Select(point => rig.ToSkeleton(Vector2.Transform(point, placement))), digits: 2),
            texels = Flatten(points.Keys.Select(point => (point - (Vector2)bounds.Location) / new Vector2(bounds.Width, bounds.Height)), digits: 5),
            triangles = [.. triangles],
            bones = bones,
            weights = [.. points.Keys.SelectMany(WeightsAt)],
        };

        int Point(float x, float y)
        {
            points.TryAdd(new Vector2(x, y), points.Count);
            return points[new Vector2(x, y)];
        }
    }

    void AddStop(string word, Statement statement)
    {
        var parts = word.Split('@');
        var y = parts is [_, var height] ? statement.ToNumber(height) : 0;
        var sides = parts[0].Split('+').Select(bone => rig.Known(bone, statement)).ToArray();
        if (stops.Count > 0 && y <= stops[^1].Y)
            throw statement.Mistake($"'{word}' to lie lower than the bone before it");
        if (stops.Count == 0 || sides.Length > 1 || stops[^1].Left == sides[0])
        {
            stops.Add(new Stop(y, sides[0], sides[^1]));
            return;
        }

        var from = stops[^1].Y;
        stops.AddRange(rig.StepsOf(sides[0]).Select(step => new Stop(float.Lerp(from, y, step.Share), step.Bone, step.Bone)));
    }

    /// <summary>
    /// The mesh's grid lines along one axis, including the fixed ones. A drawing bound to a single bone needs only the two ends.
    /// </summary>
    float[] Divide(float from, float to, IEnumerable<float> fixedLines)
    {
        if (bones.Length == 1)
            return [from, to];

        List<float> lines = [from];
        foreach (var end in fixedLines.Where(line => line > from && line < to).Append(to))
        {
            var start = lines[^1];
            var count = (int)MathF.Ceiling((end - start) / cell);
            lines.AddRange(Enumerable.Range(1, count).Select(i => float.Lerp(start, end, (float)i / count)));
        }

        return [.. lines];
    }

    float[] WeightsAt(Vector2 point)
    {
        var above = Math.Max(0, stops.FindLastIndex(stop => stop.Y <= point.Y));
        var below = Math.Min(above + 1, stops.Count - 1);
        var down = above == below ? 0 : Share(stops[above].Y, stops[below].Y, point.Y);
        var right = Share(across.X, across.Y, point.X);
        var weights = new float[bones.Length];
        foreach (var (stop, share) in ((Stop, float)[])[(stops[above], 1 - down), (stops[below], down)])
        {
            weights[Array.IndexOf(bones, stop.Left)] += share * (1 - right);
            weights[Array.IndexOf(bones, stop.Right)] += share * right;
        }

        return [.. weights.Select(weight => MathF.Round(weight, 4))];
    }

    /// <summary>In hundredths, so that the weights stay short and still add up to 1.</summary>
    static float Share(float from, float to, float value) => MathF.Round(Math.Clamp((value - from) / (to - from), 0, 1), 2);

    static float[] Flatten(IEnumerable<Vector2> points, int digits) =>
        [.. points.SelectMany(point => (float[])[MathF.Round(point.X, digits), MathF.Round(point.Y, digits)])];
}
