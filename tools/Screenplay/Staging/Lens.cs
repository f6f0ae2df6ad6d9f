using System.Numerics;
using Engine.Drawing;

namespace Screenplay;

/// <summary>The geometry of the stage. People stand at depth 0, where one unit is one pixel of a wide shot.</summary>
static class Lens
{
    internal const float UsualView = 60;
    internal const float NarrowestView = 10;
    internal const float WidestView = 100;
    internal const float SmallestZoom = 0.74f;

    /// <summary>Where people's feet are.</summary>
    internal const float Floor = -900;

    internal const float PlaceDepth = 3300;
    internal const float BehindDepth = 100;
    internal const float FrontDepth = -100;

    /// <summary>A place is larger than a wide shot, so that the camera can draw back and sway without showing its edge.</summary>
    const float Overscan = 1.16f;

    /// <summary>The camera distance that shows the people at a zoom.</summary>
    internal static float DistanceFor(float zoom, float fieldOfView) => Screen.Height / 2f / zoom / Slope(fieldOfView);

    /// <summary>The scale that compensates for perspective at a depth. Things as far back as the place get its overscan too.</summary>
    internal static float MagnificationAt(float depth)
    {
        var distance = DistanceFor(1, UsualView);
        return (distance + depth) / distance * (depth >= PlaceDepth - 1 ? Overscan : 1);
    }

    /// <summary>Clamps the camera's centre so that it sees nothing beyond the place's picture.</summary>
    internal static Vector2 KeepInside(Prop place, Vector2 center, float zoom, float fieldOfView)
    {
        var magnification = MagnificationAt(place.Depth);
        var halfHeight = (DistanceFor(zoom, fieldOfView) + place.Depth) * Slope(fieldOfView);
        var halfView = new Vector2(halfHeight * Screen.Width / Screen.Height, halfHeight);
        var slack = Vector2.Max(place.Size * Vector2.Abs(place.Scale) * magnification / 2 - halfView, Vector2.Zero);
        var middle = place.At * magnification;
        return Vector2.Clamp(center, middle - slack, middle + slack);
    }

    static float Slope(float fieldOfView) => MathF.Tan(float.DegreesToRadians(fieldOfView) / 2);
}
