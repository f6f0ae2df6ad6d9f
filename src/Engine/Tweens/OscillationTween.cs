using System.Numerics;

namespace Engine.Tweens;

/// <summary>Lets a value swing about where it is, and brings it back there.</summary>
public sealed class OscillationTween(Func<Vector3> get, Action<Vector3> set, Func<float, Vector3> swing, float duration)
    : ValueTween(duration)
{
    Vector3 start;

    protected override void ReadStart() => start = get();

    protected override void Write(float way, int times) => set(way is 0 or 1 ? start : start + swing(way));
}
