using System.Numerics;

namespace Engine.Text;

/// <summary>
/// Computes a glyph's signed distance field. Contours may overlap, as the bar of an "A" overlaps its legs, so only the outer boundary
/// counts as an edge; distances to the inner lines would show as cracks.
/// </summary>
sealed class GlyphShape
{
    const float Epsilon = 0.01f;

    readonly int spread;
    readonly int left;
    readonly int top;
    readonly int width;
    readonly int height;

    /// <summary>In texels of the field, y down.</summary>
    readonly List<GlyphLine> contours;
    readonly List<GlyphLine> edge = [];

    /// <param name="outline">In pixels from the pen, y up.</param>
    /// <param name="spread">Pixels from the edge to where the field ends.</param>
    public GlyphShape(List<GlyphLine> outline, int spread)
    {
        this.spread = spread;
        var lowest = outline.Select(line => line.From).Aggregate(Vector2.Min);
        var highest = outline.Select(line => line.From).Aggregate(Vector2.Max);
        left = (int)MathF.Floor(lowest.X) - spread;
        top = (int)MathF.Ceiling(highest.Y) + spread;
        width = (int)MathF.Ceiling(highest.X) + spread - left;
        height = top - (int)MathF.Floor(lowest.Y) + spread;

        contours = outline.ConvertAll(line => new GlyphLine(ToField(line.From), ToField(line.To)));
        foreach (var line in contours)
            AddVisible(line);

        Vector2 ToField(Vector2 point) => new(point.X - left, top - point.Y);
    }

    public GlyphField Measure()
    {
        var squares = new float[width * height];
        Array.Fill(squares, spread * spread);
        foreach (var line in edge)
            UpdateDistances(line, squares);

        var distances = new byte[width * height];
        for (var i = 0; i < distances.Length; i++)
        {
            var depth = MathF.Sqrt(squares[i]) / spread * (IsInk(Centre(i % width, i / width)) ? 128 : -128);
            distances[i] = (byte)Math.Clamp(128 + depth, 0, 255);
        }
        return new GlyphField(width, height, left, top, distances);
    }

    /// <summary>Lowers the squared distances of all texels that the line may be nearest to.</summary>
    void UpdateDistances(GlyphLine line, float[] squares)
    {
        var from = Vector2.Min(line.From, line.To) - new Vector2(spread);
        var to = Vector2.Max(line.From, line.To) + new Vector2(spread);
        for (var y = Math.Max(0, (int)from.Y); y < Math.Min(height, to.Y); y++)
            for (var x = Math.Max(0, (int)from.X); x < Math.Min(width, to.X); x++)
                squares[y * width + x] = Math.Min(squares[y * width + x], line.SquaredDistance(Centre(x, y)));
    }

    /// <summary>Keeps the parts of a line that have ink on one side only.</summary>
    void AddVisible(GlyphLine line)
    {
        var along = line.To - line.From;
        var length = along.Length();
        if (length == 0)
            return;

        var normal = new Vector2(-along.Y, along.X) / length * Epsilon;
        var start = IsEdge(0.02f);
        var middle = IsEdge(0.5f);
        var end = IsEdge(0.98f);
        if (start == middle && middle == end || length < 10 * Epsilon)
        {
            if (middle)
                edge.Add(line);
            return;
        }
        AddVisible(new GlyphLine(line.From, line.At(0.5f)));
        AddVisible(new GlyphLine(line.At(0.5f), line.To));

        bool IsEdge(float part) => IsInk(line.At(part) + normal) != IsInk(line.At(part) - normal);
    }

    /// <summary>Whether a point is inside the glyph, by the non-zero winding rule.</summary>
    bool IsInk(Vector2 point)
    {
        var winding = 0;
        foreach (var line in contours)
            if (line.Crosses(point.Y) && line.XAt(point.Y) < point.X)
                winding += line.To.Y > line.From.Y ? 1 : -1;
        return winding != 0;
    }

    static Vector2 Centre(int x, int y) => new(x + 0.5f, y + 0.5f);
}
