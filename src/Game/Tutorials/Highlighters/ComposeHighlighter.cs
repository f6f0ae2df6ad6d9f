using System.Numerics;
using Engine;
using Engine.Interface;
using Modules.Match3;
using Quenlith.BoardAnalysis;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>
/// Turns what a tutorial's highlighters choose into holes of the spotlight. Clear it, add a move or rectangles, prepare it, and then
/// ask for its bounds or apply it. All positions are in the interface's world.
/// </summary>
public sealed class ComposeHighlighter
{
    const float PolygonMargin = 0.1f * Cell.Size;

    public List<BaseHighliter> highlighters = [];

    readonly List<MatchInfo> matchesInfo = [];
    List<Vector3> cells = [];
    List<Vector3[]> polygons = [];

    /// <summary>The boundary cells of each connected group.</summary>
    List<List<Vector3>> regions = [];

    /// <summary>The look of the polygons' holes; null for the spotlight's own.</summary>
    public FadePolygonSettings? FadePolygonSettings { get; set; }

    public bool IsEmpty => cells.Count == 0 && polygons.Count == 0;

    /// <summary>The centres of the cells and polygons.</summary>
    public IEnumerable<Vector3> Spots => cells.Concat(polygons.Select(polygon => (polygon[0] + polygon[2]) / 2));

    static FadeManager Spotlight => FadeManager.Instance;

    static Board Board => Match3Manager.Instance.Board!;

    /// <summary>The boundary cells of a connected group, in the order of a walk around it.</summary>
    public static List<Vector3> OutlineOf(List<Cell> region)
    {
        var outline = new CellPolygonCreator(Board, Direction.Up.ToStep());
        outline.SetRegion(region);
        return PositionsOf(outline.SearchPolygonCells());
    }

    public void Clear()
    {
        matchesInfo.Clear();
        FadePolygonSettings = null;
        highlighters.ForEach(highlighter => highlighter.Clear());
    }

    public void AddMatchInfo(MatchInfo matchInfo) => matchesInfo.Add(matchInfo);

    public void AddMatchesInfo(IEnumerable<MatchInfo> matches) => matchesInfo.AddRange(matches);

    /// <summary>Adds a cell to the prepared ones: it counts for the bounds and takes touches, until the next preparation.</summary>
    public void AddCell(Cell cell) => cells.AddRange(PositionsOf([cell]));

    public void AddRectTransformForHighlight(RectTransform obj) => highlighters.ForEach(highlighter => highlighter.AddRectTransformForHighlight(obj));

    public void Prepare()
    {
        highlighters.ForEach(highlighter => highlighter.AddMatchesInfo(matchesInfo));
        var chosen = highlighters.SelectMany(highlighter => highlighter.GetCells()).Distinct().ToList();
        cells = PositionsOf(chosen);
        polygons = [.. highlighters.SelectMany(highlighter => highlighter.GetGetPolygons())];
        regions = chosen.Count > 0 ? GetRegionsPositions(chosen) : [];
    }

    public List<Vector3> GetAllCellPositions() => [.. cells];

    /// <summary>The zone that a hint must leave free; the zero rectangle when nothing is highlighted.</summary>
    public Rect GetHighlightBoundingRect()
    {
        var cellRects = cells.Select(cell => Rect.Around(cell.AsVector2(), new Vector2(Cell.Size)));
        var cornerRects = polygons.SelectMany(polygon => polygon).Select(corner => Rect.Around(corner.AsVector2(), new Vector2(2 * PolygonMargin)));
        return IsEmpty ? default : cellRects.Concat(cornerRects).Aggregate((bounds, rect) => bounds.Join(rect));
    }

    /// <summary>For a level: one hole around each group of cells, whose cells can be touched, and one for each polygon.</summary>
    public void ApplyHighlighteZoneToFade()
    {
        ApplyHighlightZoneToFade();
        foreach (var region in regions)
            Spotlight.CutHoles(region, null, Board.HalfCellSize());
        Spotlight.CutHoles(null, cells, Board.HalfCellSize());
    }

    /// <summary>For a screen: clears the spotlight and cuts one hole for each polygon.</summary>
    public void ApplyHighlightZoneToFade()
    {
        Spotlight.FadeOut(isRemoveAllObjectsImmune: false, isImmediately: true);
        foreach (var polygon in polygons)
            Spotlight.CutHole(polygon, FadePolygonSettings);
    }

    static List<Vector3> PositionsOf(IEnumerable<Cell> cells) => [.. cells.Select(cell => BoardSpace.ToInterface(cell.Transform.Position))];

    static List<List<Vector3>> GetRegionsPositions(List<Cell> cells)
    {
        var definer = new RegionDefiner(Board) { Cells = [.. cells] };
        definer.DefineRegions(isLevelPart: true, checkDiagonals: false);
        definer.SortRegions();
        return definer.Regions.ConvertAll(OutlineOf);
    }
}
