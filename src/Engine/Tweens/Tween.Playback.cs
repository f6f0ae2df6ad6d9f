namespace Engine.Tweens;

/// <summary>How a tween gets from one moment to another.</summary>
public abstract partial class Tween
{
    /// <summary>The sequence that moves it, if it is a step of one.</summary>
    internal Sequence? owner;

    /// <summary>Seconds since its start, the delay included.</summary>
    private protected double clock;

    /// <summary>Tells a move that a call on its way has moved the tween elsewhere.</summary>
    private protected int moves;

    /// <summary>The loop that an endless tween was told to end with.</summary>
    int lastLoop;

    /// <summary>The end is told once, even if an ease swings over it.</summary>
    bool isReported;

    internal bool HasDeadTarget => Target is not null && !Target.IsAlive();

    /// <summary>The whole length with delay and loops.</summary>
    internal double Total => Lead + PassLength * Loops;

    /// <summary>The part of the delay that comes once.</summary>
    internal virtual double Lead => Delay;

    /// <summary>The length of one loop.</summary>
    internal abstract double PassLength { get; }

    /// <summary>It has not begun, and may have calls to make at its very first moment.</summary>
    internal virtual bool HasCallsAtStart => false;

    /// <summary>It can follow an ease that runs backwards. A looping sequence stands still instead, or its calls would come again.</summary>
    internal virtual bool CanSwingBack => true;

    /// <summary>It stood still during a swing, and that time is still behind it.</summary>
    internal bool IsHeldAfter(double time) => time < clock - GameLoop.Tolerance && !CanSwingBack;

    int Loops => lastLoop > 0 ? lastLoop : loops > 0 ? loops : owner is null ? int.MaxValue : 1;

    /// <summary>Moves on by the time of a frame.</summary>
    internal void Advance()
    {
        if (HasDeadTarget)
            Kill();
        var delta = isUnscaled ? Time.RealDelta : Time.Delta;
        if (!IsPlaying || delta <= 0)
            return;

        if (!isReversed)
            MoveTo(clock + delta);
        else if (clock - delta > Lead + GameLoop.Tolerance)
            MoveTo(clock - delta, calls: false);
        else
            Rewind();
    }

    /// <summary>Goes to a moment of its own time and does what lies on the way.</summary>
    internal void MoveTo(double time, bool calls = true)
    {
        var total = Total;
        var isEnd = time > total - GameLoop.Tolerance;
        time = isEnd ? total : Math.Max(time, 0);
        var owesCalls = calls && (IsComplete && !isReported || HasCallsAtStart);
        if (!IsActive || time == clock && isEnd == IsComplete && !owesCalls)
            return;
        if (HasDeadTarget)
        {
            Kill();
            return;
        }

        var move = ++moves;
        if (!isEnd && Math.Max(time, clock) <= Lead && !owesCalls)
        {
            clock = time;
            return;
        }

        Run(time - Lead, calls);
        if (HasMovedSince(move))
            return;

        clock = time;
        IsComplete = isEnd && time > Total - GameLoop.Tolerance;
        if (calls)
            Report(move);
    }

    /// <summary>Becomes a step of a sequence, which moves it from now on.</summary>
    internal void Join(Sequence sequence)
    {
        owner = sequence;
        IsPlaying = false;
    }

    /// <summary>Starts anew from where its target stands now.</summary>
    internal virtual void GoOn() => Reset();

    /// <summary>Brings the target to a moment, counted from the end of the delay.</summary>
    internal abstract void Run(double time, bool calls);

    /// <summary>Brings the target to where it was when the tween began, if it has begun.</summary>
    internal abstract void ShowStart();

    internal virtual void ShowEnd() => Run(Total - Lead, calls: false);

    /// <summary>The loop that a moment lies in, and the seconds in it. The end of a loop belongs to it.</summary>
    protected (int Pass, double Position) PassAt(double time)
    {
        var length = PassLength;
        if (length <= GameLoop.Tolerance)
            return (Math.Max(loops, 1) - 1, length);

        var pass = Math.Clamp((int)Math.Ceiling((time - GameLoop.Tolerance) / length) - 1, 0, Loops - 1);
        return (pass, Math.Clamp(time - pass * length, 0, length));
    }

    protected bool HasEase => curve is not null || ease > Ease.Linear;

    /// <summary>From a share of a loop's time to a share of its way.</summary>
    protected float Eased(float share) => curve?.Evaluate(share) ?? Easing.Evaluate(ease, share, strokes);

    protected bool HasMovedSince(int move) => move != moves || !IsActive;

    /// <summary>Keeps the share that is done when the length of a loop has changed.</summary>
    private protected void Stretch(double from, double to)
    {
        if (IsComplete)
            clock = Total;
        else if (clock > Lead && from > 0)
            clock = Lead + (clock - Lead) * to / from;
    }

    void Reset()
    {
        moves++;
        clock = lastLoop = 0;
        IsComplete = isReported = false;
    }

    void Report(int move)
    {
        Listeners.Call(whenUpdated, this, static call => call());
        if (!HasMovedSince(move))
            ReportEnd();
    }

    void ReportEnd()
    {
        if (!IsComplete || isReported || !IsActive)
            return;

        isReported = true;
        IsPlaying = false;
        isOver = owner is null && !isKept;
        Listeners.Call(whenDone, this, static call => call());
    }
}
