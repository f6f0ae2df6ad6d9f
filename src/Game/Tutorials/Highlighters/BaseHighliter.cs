using System.Numerics;
using Engine;
using Engine.Interface;
using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>Chooses cells or polygons that a tutorial shows through the spotlight.</summary>
public abstract class BaseHighliter : Engine.Asset
{
    protected readonly List<MatchInfo> matchesInfo = [];

    /// <summary>Only the highlighters of the interface may be asked while no level is open.</summary>
    protected static Board Board => Match3Manager.Instance.Board!;

    /// <summary>The cells of the level part in play.</summary>
    protected static IEnumerable<Cell> PartCells => Board.Cells(isLevelPart: true).ToList();

    /// <summary>Both corners belong to the range.</summary>
    public static bool IsWithIn(Cell? target, Vector2Int minimum, Vector2Int maximum) =>
        target is not null && target.X >= minimum.x && target.X <= maximum.x && target.Y >= minimum.y && target.Y <= maximum.y;

    public void AddMatchInfo(MatchInfo matchInfo) => matchesInfo.Add(matchInfo);

    public void AddMatchesInfo(IEnumerable<MatchInfo> matches) => matchesInfo.AddRange(matches);

    public virtual void AddRectTransformForHighlight(RectTransform obj) { }

    public virtual void Clear() => matchesInfo.Clear();

    public virtual IEnumerable<Cell> GetCells() => [];

    /// <summary>In the interface's world, each clockwise from its lower left.</summary>
    public virtual IEnumerable<Vector3[]> GetGetPolygons() => [];
}
