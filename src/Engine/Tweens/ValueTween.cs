namespace Engine.Tweens;

/// <summary>A tween that animates one value from a start to an end.</summary>
public abstract class ValueTween(float duration) : Tween
{
    bool hasStart;

    /// <summary>Seconds of one loop. Changing it keeps the progress.</summary>
    public float Duration
    {
        get;
        set
        {
            var old = field;
            field = Math.Max(value, 0);
            Stretch(old, field);
        }
    } = Math.Max(duration, 0);

    internal sealed override double PassLength => Duration;

    internal sealed override void Run(double time, bool calls)
    {
        var (pass, position) = PassAt(time);
        var fraction = position >= Duration ? 1 : (float)(position / Duration);
        if (loopKind == LoopKind.Yoyo && pass % 2 == 1)
            fraction = 1 - fraction;

        Show(Eased(fraction), loopKind == LoopKind.Incremental ? pass : 0);
    }

    internal sealed override void ShowStart()
    {
        if (hasStart)
            Show(0, 0);
    }

    internal override void RestartFromCurrent()
    {
        base.RestartFromCurrent();
        hasStart = false;
    }

    /// <summary>Reads the current value as the start value.</summary>
    protected abstract void ReadStart();

    /// <summary>Writes the value at a progress from 0 to 1, offset by the full change once for each finished incremental loop.</summary>
    protected abstract void Write(float progress, int times);

    /// <summary>Applies an explicitly given start value immediately.</summary>
    protected void StartNow()
    {
        hasStart = true;
        Show(0, 0);
    }

    /// <summary>An exception from the getter or setter is logged and kills the tween.</summary>
    void Show(float progress, int times)
    {
        try
        {
            if (!hasStart)
                ReadStart();
            hasStart = true;
            Write(progress, times);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, ToString());
            Kill();
        }
    }
}
