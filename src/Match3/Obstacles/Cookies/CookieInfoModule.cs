using System.Numerics;
using Engine;
using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>The state of one cookie, which all its components share: its way, the steps it has earned and the move under way.</summary>
public sealed class CookieInfoModule : Component
{
    /// <summary>The steps earned in this turn, by the id of the hit that earned them.</summary>
    public readonly Dictionary<int, int> damages = new(8);

    /// <summary>The rest of the way as unit steps, terminated by a zero vector. A step is removed when the cookie leaves its cell.</summary>
    public readonly List<Vector2Int> directions = [];

    /// <summary>Steps held back so that two cookies do not stop in one cell.</summary>
    public int reduceDamageCount;

    /// <summary>Runs when the arrival at the hamster has played out.</summary>
    public Action? finishCallback;

    /// <summary>Whether the way has a stretch that is neither horizontal nor vertical.</summary>
    public bool errorFound;

    public Vector2Int cookiePosition;

    /// <summary>Where the move under way ends.</summary>
    public Vector2Int moveFinishPosition;

    /// <summary>The world positions of all cells of the move under way.</summary>
    public List<Vector3> WayPositions { get; } = [];

    /// <summary>The cells of the move under way that are still to be entered.</summary>
    public List<Vector2Int> WayCoordinates { get; } = [];

    /// <summary>Runs once when the move under way has ended.</summary>
    public Action? MoveDynamicCallback { get; set; }

    /// <summary>The cell from which the next step starts.</summary>
    public Vector2Int? CurrentCoordinates { get; set; }

    /// <summary>The corners ahead and the hamster's cell. A corner is removed when a move that reaches it is planned.</summary>
    public HeartsInfo CookieInfo { get; set; } = null!;

    public BoardObject CookieObject { get; set; } = null!;

    /// <summary>The hamster at the end of the way; null once it is gone or another cookie has reached it.</summary>
    public BoardObject? CookieTargetObject { get; set; }

    public bool IsMoving { get; set; }

    /// <summary>The steps to walk; may be negative.</summary>
    public int AccumulatedDamage => damages.Values.Sum() - reduceDamageCount;

    /// <summary>A new list of the cells of the remaining way, from the cookie's own on. The last one is listed twice.</summary>
    public List<Vector2Int> Directions
    {
        get
        {
            List<Vector2Int> cells = [cookiePosition];
            foreach (var step in directions)
                cells.Add(cells[^1] + step);
            return cells;
        }
    }

    /// <summary>Runs <see cref="MoveDynamicCallback"/> and clears it.</summary>
    public void RunMoveDynamicCallback()
    {
        var callback = MoveDynamicCallback;
        MoveDynamicCallback = null;
        callback?.Invoke();
    }
}
