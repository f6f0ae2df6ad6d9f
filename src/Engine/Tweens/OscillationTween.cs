using System.Numerics;

namespace Engine.Tweens;

/// <summary>Oscillates a value around its start and returns it there.</summary>
public sealed class OscillationTween(Func<Vector3> get, Action<Vector3> set, Func<float, Vector3> swing, float duration)
    : ValueTween(duration)
{
    Vector3 start;

    protected override void ReadStart() => start = get();

    protected override void Write(float progress, int times) => set(progress is 0 or 1 ? start : start + swing(progress));
}
