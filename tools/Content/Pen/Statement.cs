using System.Globalization;
using System.Numerics;
using Content.Building;

namespace Content.Pen;

/// <summary>
/// One line of a pen file with the lines indented beneath it. After the command come plain arguments, options (name=value) and
/// landmarks (x,y, or x,y! for a corner), which "|" divides into curves.
/// </summary>
sealed record Statement(string File, int Line, string[] Words, List<Statement> Children)
{
    public string Command => Words[0];

    public string[] Arguments => field ??= [.. Words.Skip(1).Where(word => word != "|" && !IsLandmark(word) && !word.Contains('='))];

    public List<Curve> Curves => field ??= ReadCurves();

    public IEnumerable<Vector2> Points => Curves.SelectMany(curve => curve.Marks).Select(mark => mark.Point);

    public string Argument(int index) => index < Arguments.Length ? Arguments[index] : throw Mistake($"{index + 1} arguments after '{Command}'");

    public Curve Curve(int index = 0) => index < Curves.Count ? Curves[index] : throw Mistake($"{index + 1} curves after '{Command}'");

    public Vector2 Point(int index = 0) => index < Points.Count() ? Points.ElementAt(index) : throw Mistake($"{index + 1} points after '{Command}'");

    public float Number(int index) => ToNumber(Argument(index));

    /// <summary>An argument such as 2:5:0.</summary>
    public float[] Numbers(int index) => [.. Argument(index).Split(':').Select(ToNumber)];

    public string? Option(string name) => Array.FindLast(Words, word => word.StartsWith(name + "=", StringComparison.Ordinal))?[(name.Length + 1)..];

    public float Option(string name, float defaultValue) => Option(name) is { } text ? ToNumber(text) : defaultValue;

    public Vector2 Option(string name, Vector2 defaultValue) => Option(name) is { } text ? ToPair(text) : defaultValue;

    /// <summary>The transform of the options scale and turn (degrees, clockwise), followed by a move to a point.</summary>
    public Matrix3x2 PlacementAt(Vector2 point) =>
        Matrix3x2.CreateScale(Option("scale", Vector2.One))
        * Matrix3x2.CreateRotation(float.DegreesToRadians(Option("turn", 0f)))
        * Matrix3x2.CreateTranslation(point);

    public float ToNumber(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw Mistake($"a number instead of '{text}'");

    /// <summary>Reads x,y; a single number stands for both.</summary>
    public Vector2 ToPair(string text) => text.Split(',') is [var x, var y] ? new Vector2(ToNumber(x), ToNumber(y)) : new Vector2(ToNumber(text));

    public ContentException Mistake(string expected) => new(File, Line, 1, "expected " + expected);

    public SourceKey AddTo(SourceKey key) =>
        Children.Aggregate(key.Add($"{string.Join(' ', Words)} {Children.Count}"), (sum, child) => child.AddTo(sum));

    static bool IsLandmark(string word) => word[0] is '-' or '.' or (>= '0' and <= '9') && word.Contains(',') && !word.Contains(':');

    List<Curve> ReadCurves()
    {
        List<List<Landmark>> curves = [[]];
        foreach (var word in Words.Skip(1))
            if (word == "|")
                curves.Add([]);
            else if (IsLandmark(word))
                curves[^1].Add(new Landmark(ToPair(word.TrimEnd('!')), word.EndsWith('!')));
        return [.. curves.Where(marks => marks.Count > 0).Select(marks => new Curve([.. marks]))];
    }
}
