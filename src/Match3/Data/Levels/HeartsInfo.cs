using Engine;

namespace Modules.Match3.Data;

/// <summary>The cells of one heart way in the order in which a cookie walks them.</summary>
public class HeartsInfo
{
    public List<Vector2Int>? heartWayCoordinats;

    public HeartsInfo() { }

    public HeartsInfo(List<Vector2Int>? heartWay) => heartWayCoordinats = heartWay;

    public HeartsInfo Clone() => new(heartWayCoordinats?.ToList());
}
