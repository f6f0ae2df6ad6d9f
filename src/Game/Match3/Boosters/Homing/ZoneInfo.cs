namespace Quenlith.Match3;

/// <summary>How a homing rocket starts towards a target in one zone.</summary>
public sealed class ZoneInfo
{
    public ZoneType zoneType;

    /// <summary>Whether the rocket turns left half of the time, whatever <see cref="isLeftTurnSide"/> says.</summary>
    public bool canRandomTurnSide;

    public bool isLeftTurnSide;

    /// <summary>World units flown straight before the turn.</summary>
    public float startMoveDistance;
}
