using System.Numerics;

namespace Content.Pen;

/// <summary>Executes the painting commands of pen files. art/People/README.md describes each.</summary>
static class Drawing
{
    static readonly Dictionary<string, Action<Brush, Statement>> commands = new()
    {
        ["fill"] = Fill,
        ["ink"] = Stroke,
        ["wire"] = Wire,
        ["oval"] = Oval,
        ["glow"] = Glow,
        ["edge"] = Edge,
        ["inside"] = (brush, statement) => brush.Inside(statement.Curve(), inner => Paint(inner, statement.Children)),
        ["without"] = (brush, statement) => brush.Without(statement.Curves, () => Paint(brush, statement.Children)),
        ["fade"] = (brush, statement) => brush.Fading(statement.Point(0), statement.Point(1), () => Paint(brush, statement.Children)),
        ["at"] = (brush, statement) => PaintAt(brush, statement, statement.Points),
        ["along"] = Along,
        ["repeat"] = Repeat,
        ["scatter"] = Scatter,
        ["form"] = Forms.Plain,
        ["cloth"] = Forms.Cloth,
        ["tube"] = Forms.Tube,
        ["gem"] = Forms.Gem,
        ["finger"] = Forms.Finger,
        ["skirt"] = Skirts.Skirt,
        ["hem"] = Skirts.Hem,
        ["lock"] = Hair.Lock,
        ["curl"] = Hair.Curl,
        ["cloud"] = Hair.Cloud,
        ["eye"] = (brush, statement) => new Eye(brush, statement).Paint(),
        ["mouth"] = (brush, statement) => new Mouth(brush, statement).Paint(),
    };

    public static void Paint(Brush brush, List<Statement> statements)
    {
        foreach (var statement in statements)
            if (statement.Command == "use")
                brush = brush.Using(statement.Argument(0), statement);
            else if (commands.TryGetValue(statement.Command, out var command))
                command(statement.Option("in") is { } palette ? brush.Using(palette, statement) : brush, statement);
            else
                throw statement.Mistake($"a painting command instead of '{statement.Command}'");
    }

    static void Fill(Brush brush, Statement statement)
    {
        foreach (var shape in statement.Curves)
            brush.Fill(shape, brush.InkOf(statement.Argument(0), statement), statement.Option("soft", 0f));
    }

    static void Stroke(Brush brush, Statement statement)
    {
        foreach (var line in statement.Curves)
            brush.Stroke(line, brush.InkOf(statement.Argument(0), statement), statement.Numbers(1), statement.Option("soft", 0f));
    }

    static void Wire(Brush brush, Statement statement)
    {
        foreach (var line in statement.Curves)
            brush.Wire(line, brush.InkOf(statement.Argument(0), statement), statement.Number(1), statement.Option("dash", 0f),
                statement.Arguments.Contains("closed"));
    }

    static void Oval(Brush brush, Statement statement)
    {
        foreach (var center in statement.Points)
            brush.Placed(statement.PlacementAt(center), () =>
                brush.Oval(Vector2.Zero, new Vector2(statement.Number(1), statement.Number(2)), brush.InkOf(statement.Argument(0), statement)));
    }

    static void Glow(Brush brush, Statement statement)
    {
        foreach (var center in statement.Points)
            brush.Glow(center, new Vector2(statement.Number(1), statement.Number(2)), brush.ColorOf(statement.Argument(0), statement),
                statement.Option("turn", 0f));
    }

    static void Edge(Brush brush, Statement statement) =>
        brush.Edge(ShapeAround(brush, statement), brush.InkOf(statement.Argument(0), statement), statement.Point(), statement.Option("soft", 0f));

    static void Along(Brush brush, Statement statement)
    {
        foreach (var line in statement.Curves.Count > 0 ? statement.Curves : [Skirts.HemAround(brush, statement)])
        {
            var points = line.Even((int)statement.Number(0));
            for (var i = 0; i < points.Length; i++)
            {
                var up = Curve.Normal(points, i);
                var heading = new Matrix3x2(-up.Y, up.X, -up.X, -up.Y, points[i].X, points[i].Y);
                brush.Placed(statement.PlacementAt(Vector2.Zero) * heading, () => Paint(brush, statement.Children));
            }
        }
    }

    static void Repeat(Brush brush, Statement statement) =>
        PaintAt(brush, statement, Enumerable.Range(0, (int)statement.Number(0)).Select(i => statement.Point() * i));

    /// <summary>Covers the surrounding form with a motif in staggered rows; "loose" shifts, turns and scales each at random.</summary>
    static void Scatter(Brush brush, Statement statement)
    {
        var bounds = Brush.BoundsOf(ShapeAround(brush, statement));
        var step = statement.Number(0);
        var loose = statement.Option("loose", 0f);
        var random = new Random(1);
        for (var row = 0; row * step * 0.87f < bounds.Height + step; row++)
            for (var x = bounds.Left - row % 2 * step / 2; x < bounds.Right + step / 2; x += step)
            {
                var point = new Vector2(x + Jitter() * step, bounds.Top + (row * 0.87f + Jitter()) * step);
                var placement = Matrix3x2.CreateScale(1 + 1.6f * Jitter()) * Matrix3x2.CreateRotation(6 * Jitter());
                brush.Placed(placement * statement.PlacementAt(point), () => Paint(brush, statement.Children));
            }

        float Jitter() => (random.NextSingle() - 0.5f) * loose;
    }

    static void PaintAt(Brush brush, Statement statement, IEnumerable<Vector2> points)
    {
        foreach (var point in points)
            brush.Placed(statement.PlacementAt(point), () => Paint(brush, statement.Children));
    }

    static Curve ShapeAround(Brush brush, Statement statement) => brush.Shape ?? throw statement.Mistake($"a form around '{statement.Command}'");
}
