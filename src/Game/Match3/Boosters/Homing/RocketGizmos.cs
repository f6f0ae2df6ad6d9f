using System.Numerics;
using Engine;

namespace Quenlith.Match3;

/// <summary>Debug lines for the zones by which a homing rocket picks its turn.</summary>
static class RocketGizmos
{
    const float GizmosLifeTime = 5;

    /// <summary>Segments of each half of the circle.</summary>
    const int GizmosCircleDrawStep = 30;

    static readonly Color cyan = new(0, 1, 1);
    static readonly Color green = new(0, 1, 0);
    static readonly Color yellow = new(1, 1, 0);
    static readonly Color red = new(1, 0, 0);

    internal static void Draw(TargetRocketObject rocket, Vector3 target)
    {
        const float SegmentDegrees = 180f / GizmosCircleDrawStep;
        var center = rocket.Transform.Position;
        var lines = DebugLines.Create(TarvoSortingLayerNames.Ui, GizmosLifeTime);
        for (var segment = 0; segment < 2 * GizmosCircleDrawStep; segment++)
            lines.AddLine(OnCircle(segment * SegmentDegrees), OnCircle((segment + 1) * SegmentDegrees), cyan);

        lines.AddLine(center, OnCircle(0), green);
        AddBorders(rocket.closeZoneAngle, yellow);
        AddBorders(rocket.backZoneAngle, cyan);
        lines.AddLine(center, target, red);

        void AddBorders(float degrees, Color color)
        {
            lines.AddLine(center, OnCircle(degrees), color);
            lines.AddLine(center, OnCircle(-degrees), color);
        }

        Vector3 OnCircle(float degrees) => center + rocket.closeZoneRadius * TurnFromLaunch(degrees);
    }

    static Vector3 TurnFromLaunch(float degrees) =>
        Vector3.Transform(RocketTrajectory.OriginDirection, Matrix4x4.CreateRotationZ(float.DegreesToRadians(degrees)));
}
