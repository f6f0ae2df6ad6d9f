namespace Engine.Tweens;

/// <summary>Writes how far it has come, from 0 to 1. It carries the writer's state, so that starting one needs no closure.</summary>
sealed class ProgressTween<TState>(float duration, TState state, Action<TState, float> set) : ValueTween(duration)
{
    protected override void ReadStart() { }

    protected override void Write(float way, int times) => set(state, way + times);
}
