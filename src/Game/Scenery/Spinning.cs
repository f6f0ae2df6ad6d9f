using Engine;

namespace Quenlith.Scenery;

/// <summary>Turns slowly about its pivot, also while the game is paused.</summary>
public sealed class Spinning : Component
{
    /// <summary>Counter-clockwise.</summary>
    public float degreesPerSecond = -8;

    protected override void OnFrame(float deltaTime) => Transform.LocalAngle = (float)(Time.RealNow * degreesPerSecond % 360);
}
