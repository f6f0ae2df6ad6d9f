namespace Engine.Tweens;

/// <summary>Tweens a value through a getter and a setter.</summary>
public sealed class Tween<T>(Func<T> get, Action<T> set, T goal, float duration) : ValueTween(duration)
{
    /// <summary>Picks, among equivalent end values such as angles, the one nearest to the start.</summary>
    internal Func<T, T, T>? nearest;

    T goal = goal;
    bool isRelative;
    T start = default!;
    T end = default!;
    T change = default!;

    /// <summary>Starts from a given value instead of the current one, and applies it immediately.</summary>
    public Tween<T> From(T value)
    {
        SetStart(value);
        StartNow();
        return this;
    }

    /// <summary>Swaps start and end: applies the end value immediately and tweens back to the current one.</summary>
    public Tween<T> AsStart()
    {
        var current = get();
        var from = isRelative ? Arithmetic<T>.Add(current, goal, 1) : goal;
        goal = current;
        isRelative = false;
        return From(from);
    }

    /// <summary>Takes the end value as an amount to add to the start.</summary>
    public Tween<T> Relative()
    {
        isRelative = true;
        return this;
    }

    internal override void RestartFromCurrent()
    {
        base.RestartFromCurrent();
        goal = change;
        isRelative = true;
    }

    protected override void ReadStart() => SetStart(get());

    protected override void Write(float progress, int times)
    {
        var value = progress == 1 ? end : Arithmetic<T>.Add(start, change, progress);
        set(times == 0 ? value : Arithmetic<T>.Add(value, change, times));
    }

    void SetStart(T value)
    {
        start = value;
        end = isRelative ? Arithmetic<T>.Add(start, goal, 1) : nearest is null ? goal : nearest(start, goal);
        change = isRelative ? goal : Arithmetic<T>.Add(end, start, -1);
    }
}
