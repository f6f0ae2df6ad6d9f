using System.Numerics;
using Engine;

namespace Desktop.Gallery;

/// <summary>Oscillates its object around its start position.</summary>
sealed class Motion : Component
{
    /// <summary>The amplitude.</summary>
    public Vector3 reach = new(0, 200, 0);

    /// <summary>Seconds per oscillation.</summary>
    public float period = 4;

    /// <summary>The rotation speed, in degrees per second.</summary>
    public float turn;

    Vector3 middle;
    float time;

    protected override void OnCreated() => middle = Transform.LocalPosition;

    protected override void OnFrame(float deltaTime)
    {
        time += deltaTime;
        Transform.LocalPosition = middle + reach * MathF.Sin(MathF.Tau * time / period);
        Transform.LocalAngle = turn * time;
    }
}
