using System.Numerics;
using Engine;

namespace Desktop.Gallery;

/// <summary>Moves its object to and fro around where it began.</summary>
sealed class Motion : Component
{
    /// <summary>How far it goes to each side.</summary>
    public Vector3 reach = new(0, 200, 0);

    /// <summary>Seconds of the way there and back.</summary>
    public float period = 4;

    /// <summary>Degrees a second.</summary>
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
