using System.Xml.Linq;

namespace Stage.Bot;

/// <summary>An SVG chart of levels in their order: a curve of wins for each skill, and below it the moves that a median win leaves.</summary>
sealed class DifficultyChart(List<LevelFigures> rows)
{
    const int Width = 1200;
    const int Height = 560;
    const int PlotLeft = 50;
    const int PlotRight = 1180;
    const int LegendBaseline = 26;
    const int LegendSpacing = 300;
    const int CurvesBottom = 400;
    const int BarsBottom = 530;
    const int BarsLegendBaseline = 432;
    const double PixelsPerPercent = 3.6;
    const double PixelsPerMove = 7;
    const int LevelsPerLabel = 5;
    const int LabelGap = 8;
    const int FontSize = 14;
    const string Ink = "#4a4458";
    const string GridColor = "#dedae6";
    const string BarColor = "#e9b44c";

    static readonly XNamespace svg = "http://www.w3.org/2000/svg";

    /// <summary>The limits of hard, easy and first levels.</summary>
    static readonly int[] markedPercents = [0, 25, 45, 75, 90, 100];

    static readonly int[] markedMoves = [0, 6, 12];

    readonly List<string> levels = [.. rows.Select(row => row.Level).Distinct()];

    double LevelWidth => (double)(PlotRight - PlotLeft) / levels.Count;

    internal void Save(string file) =>
        new XElement(svg + "svg", Attributes(("width", Width), ("height", Height), ("font-family", "sans-serif"), ("font-size", FontSize)),
            Shape("rect", ("width", Width), ("height", Height), ("fill", "white")),
            markedPercents.SelectMany(percent => GridLine(percent, CurveY(percent))),
            markedMoves.SelectMany(moves => GridLine(moves, BarY(moves))),
            LevelLabels(),
            MovesLeftBars(),
            Curve(SkillKind.Random, "#5b8fd0"),
            Curve(SkillKind.Greedy, "#d0456f")).Save(file);

    static double CurveY(double percent) => CurvesBottom - percent * PixelsPerPercent;

    static double BarY(double moves) => BarsBottom - Math.Min(moves, markedMoves[^1]) * PixelsPerMove;

    static XElement[] GridLine(int value, double y) =>
    [
        Shape("line", ("x1", PlotLeft), ("x2", PlotRight), ("y1", y), ("y2", y), ("stroke", GridColor)),
        Text($"{value}", PlotLeft - LabelGap, y + FontSize / 3.0, Ink, anchor: "end"),
    ];

    static XElement Text(string text, double x, double y, string color, string anchor = "start") =>
        new(svg + "text", Attributes(("x", x), ("y", y), ("fill", color), ("text-anchor", anchor)), text);

    static XElement Shape(string name, params (string Name, object Value)[] attributes) => new(svg + name, Attributes(attributes));

    static IEnumerable<XAttribute> Attributes(params (string Name, object Value)[] attributes) =>
        attributes.Select(each => new XAttribute(each.Name, each.Value is double number ? Math.Round(number, 1) : each.Value));

    double XOf(string level) => PlotLeft + (levels.IndexOf(level) + 0.5) * LevelWidth;

    IEnumerable<XElement> LevelLabels() =>
        from level in levels.Where((_, index) => index == 0 || (index + 1) % LevelsPerLabel == 0)
        select Text(Path.GetFileNameWithoutExtension(level), XOf(level), BarsBottom + LabelGap + FontSize, Ink, anchor: "middle");

    IEnumerable<XElement> MovesLeftBars()
    {
        yield return Text("moves left by the greedy bot's median win", PlotLeft, BarsLegendBaseline, Ink);
        foreach (var row in rows)
            if (row is { Skill: SkillKind.Greedy, MedianMovesLeft: { } moves })
                yield return Shape("rect", ("x", XOf(row.Level) - LevelWidth / 4), ("y", BarY(moves)),
                    ("width", LevelWidth / 2), ("height", BarsBottom - BarY(moves)), ("fill", BarColor));
    }

    IEnumerable<XElement> Curve(SkillKind skill, string color)
    {
        var measured = rows.FindAll(row => row.Skill == skill);
        if (measured.Count == 0)
            yield break;

        var points = string.Join(' ', measured.Select(row => $"{XOf(row.Level):F1},{CurveY(row.WinPercent):F1}"));
        var legend = $"{skill} bot: wins in 100, of {measured.Min(row => row.Plays)} plays";
        yield return Shape("polyline", ("points", points), ("fill", "none"), ("stroke", color), ("stroke-width", 2), ("stroke-linejoin", "round"));
        yield return Text(legend, PlotLeft + (int)skill * LegendSpacing, LegendBaseline, color);
    }
}
