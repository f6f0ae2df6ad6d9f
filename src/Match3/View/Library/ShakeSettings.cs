using System.Numerics;

namespace Modules.Match3;

/// <summary>How the camera or an object shakes.</summary>
public sealed class ShakeSettings
{
    /// <summary>In seconds.</summary>
    public float duration = 1;

    public Vector3 maxAmplitude = new(3, 0, 0);
    public int shakesPerSecond = 10;

    /// <summary>Degrees by which a stroke may turn away from going straight back.</summary>
    public float randomness = 90;

    public bool isFadeOut = true;
}
