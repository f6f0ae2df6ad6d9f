namespace Engine.Tweens;

/// <summary>A tween that brings one thing from a start state to an end state.</summary>
public abstract class ValueTween(float duration) : Tween
{
    bool hasStart;

    /// <summary>Seconds of one loop. Changing it keeps the share of the way that is done.</summary>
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
        var share = position >= Duration ? 1 : (float)(position / Duration);
        if (loopKind == LoopKind.Yoyo && pass % 2 == 1)
            share = 1 - share;

        Show(Eased(share), loopKind == LoopKind.Incremental ? pass : 0);
    }

    internal sealed override void ShowStart()
    {
        if (hasStart)
            Show(0, 0);
    }

    internal override void GoOn()
    {
        base.GoOn();
        hasStart = false;
    }

    /// <summary>Takes the present state as the one to start from.</summary>
    protected abstract void ReadStart();

    /// <summary>Writes the state at a share of the way, the whole way being added so many times before.</summary>
    protected abstract void Write(float way, int times);

    /// <summary>Starts from a state that was given, and shows it at once.</summary>
    protected void StartNow()
    {
        hasStart = true;
        Show(0, 0);
    }

    /// <summary>What can't be written ends the tween.</summary>
    void Show(float way, int times)
    {
        try
        {
            if (!hasStart)
                ReadStart();
            hasStart = true;
            Write(way, times);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, ToString());
            Kill();
        }
    }
}
