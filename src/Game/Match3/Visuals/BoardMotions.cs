/*
 * Fills the curve table of the visuals library with the motions of the board, the camera and
 * objects that leave the board. The library's build calls AddTo through its attribute, and each
 * assignment replaces whatever stood under that key. Curve times are fractions of Time, so a new
 * duration stretches a motion without changing its shape.
 */
using System.Numerics;
using Engine.Animation;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>How the board and its camera move, and how collected objects leave it.</summary>
static class BoardMotions
{
    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        // The steep start brings the board about 94% of the way by half time, 0.3 seconds. The
        // slightly negative end slope then carries it just past 1 before it settles.
        library.curves[CurvePlacement.BoardMovement] = new AnimationData { Time = 0.6f, PositionCurve = Curves.Slopes(start: 3.4f, end: -0.15f) };
        library.curves[CurvePlacement.CameraMovement] = new AnimationData { Time = 0.8f, PositionCurve = Curves.EaseInOut };
        library.curves[CurvePlacement.StandardObjectFlyToUi] = FlightToGoal(seconds: 0.6f, peakScale: 1.25f, endScale: 0.85f);
        library.curves[CurvePlacement.ObjectFlyOverScreenStart] = new AnimationData
        {
            Time = 0.35f,
            PositionShift = new Vector3(190, 120, 0),
            PositionCurve = Curves.EaseOut,
            ScaleXCurve = Curves.Swing((0, 1), (1, 1.4f)),
        };
        // Scale holds at 1.4 because the start flight ends there; change both together, or the
        // object jumps in size between the two.
        library.curves[CurvePlacement.ObjectFlyOverScreenFinish] = new AnimationData
        {
            Time = 0.45f,
            PositionCurve = Curves.EaseIn,
            ScaleXCurve = AnimationCurve.Constant(1.4f),
        };
    }

    /// <summary>Lifts off, swings out below and speeds into the goal's slot. Objects further right arrive a little later.</summary>
    internal static AnimationData FlightToGoal(float seconds, float peakScale, float endScale) => new()
    {
        Time = seconds,
        SpeedFactorFrom = 0.9f,
        SpeedFactorTo = 1.15f,
        BezierPivot = new Vector3(-170, -60, 0),
        PositionCurve = Curves.Slopes(start: 0.55f, end: 1.7f),
        ScaleXCurve = Curves.Swing((0, 1), (0.22f, peakScale), (1, endScale)),
        AngleShift = 16,
        AngleCurve = AnimationCurve.Smooth((0, 0), (0.35f, 1), (0.75f, -0.6f), (1, 0)),
    };
}
