namespace Engine.Tweens;

/// <summary>Passes its progress, 0 to 1, to a setter. It carries the setter's state, so that no closure is needed.</summary>
sealed class ProgressTween<TState>(float duration, TState state, Action<TState, float> set) : ValueTween(duration)
{
    protected override void ReadStart() { }

    protected override void Write(float progress, int times) => set(state, progress + times);
}
