namespace Engine.Tweens;

/// <summary>
/// Tweens, waits and callbacks, in series or in parallel. Simultaneous steps run in the order of adding. Each callback runs once a
/// loop, going forwards, whatever the sequence's ease.
/// </summary>
public sealed class Sequence : Tween
{
    /// <summary>The smallest distance between two stops: just above the tolerance within which times count as equal.</summary>
    const double Nudge = 3 * GameLoop.Tolerance;

    /// <summary>The step, in seconds, at which an ease is sampled to find when it first reaches a position.</summary>
    const double EaseResolution = 1.0 / 480;

    /// <summary>The position before time 0, so that steps at time 0 are still ahead.</summary>
    const double BeforeStart = -1;

    /// <summary>The start time of the last appended step, which joined steps share.</summary>
    double joinTime;

    /// <summary>In order of their start.</summary>
    readonly List<Step> steps = [];
    double length;

    /// <summary>The current loop, and the position of its steps.</summary>
    int pass;
    double position = BeforeStart;

    /// <summary>The time and position at which the ease restarted because the running sequence was extended.</summary>
    (double Time, double Position) easedFrom;

    /// <summary>The last requested time within the current loop, and its eased position.</summary>
    (double Time, double Position) aim;

    /// <summary>The delay is part of every loop.</summary>
    internal override double Lead => 0;

    internal override double PassLength => Delay + EasedLength;

    internal override bool HasCallsAtStart => owner is not null && position == BeforeStart;

    internal override bool CanSwingBack => loops == 1 && steps.TrueForAll(static step => step.Tween?.CanSwingBack != false);

    double EasedLength => easedFrom.Time + length - easedFrom.Position;

    bool IsReturning => loopKind == LoopKind.Yoyo && pass % 2 == 1;

    /// <summary>Adds a tween that starts when everything before has ended; null adds nothing.</summary>
    public Sequence Append(Tween? tween) => AddTween(tween, isJoined: false);

    /// <summary>Adds a tween that starts together with the step that was appended last; null adds nothing.</summary>
    public Sequence Join(Tween? tween) => AddTween(tween, isJoined: true);

    public Sequence Wait(float seconds) => Add(new Step { Pause = Math.Max(seconds, 0) });

    /// <summary>Adds a call that is made when everything before has ended.</summary>
    public Sequence Call(Action call) => Add(new Step { Call = call });

    internal override void Run(double time, bool calls)
    {
        var move = moves;
        var (destination, seconds) = PassAt(time);
        while (pass < destination)
        {
            RunPass(PassLength, calls);
            if (HasMovedSince(move))
                return;

            pass++;
            StartPass();
        }

        while (pass > destination)
        {
            RunPass(0, calls: false);
            pass--;
            if (loopKind != LoopKind.Yoyo)
                Forward(length, calls: false);
        }

        RunPass(seconds, calls);
    }

    internal override void ShowStart()
    {
        pass = 0;
        RewindSteps();
    }

    internal override void ShowEnd()
    {
        foreach (var step in steps)
            step.Tween?.ShowEnd();
    }

    internal override void RestartFromCurrent()
    {
        base.RestartFromCurrent();
        pass = 0;
        RestartStepsFromCurrent();
    }

    Sequence AddTween(Tween? tween, bool isJoined)
    {
        if (tween is not { IsActive: true, owner: null })
            return this;

        tween.Join(this);
        return Add(new Step { Tween = tween, IsJoined = isJoined });
    }

    Sequence Add(Step step)
    {
        if (!IsActive || owner is not null && IsComplete)
            Log.Error($"Cannot add to {this}: it has ended, so the step never runs.");

        steps.Add(step);
        Schedule(step);
        OnLengthened();
        return this;
    }

    void Schedule(Step step)
    {
        step.Start = step.IsJoined ? joinTime : length;
        joinTime = step.Start;
        length = Math.Max(length, step.End);
    }

    /// <summary>Restarts the ease for the remainder, and makes the enclosing sequence recompute its timing.</summary>
    void OnLengthened()
    {
        if (HasEase && aim.Position > 0)
            easedFrom = aim;
        if (!IsComplete)
            owner?.ScheduleAllSteps();
    }

    void ScheduleAllSteps()
    {
        length = 0;
        joinTime = 0;
        foreach (var step in steps)
            Schedule(step);
        OnLengthened();
    }

    /// <summary>The next time on its own clock at which a callback may run, or the limit if that comes first.</summary>
    double NextEvent(double limit)
    {
        var begin = pass * PassLength + Delay;
        var end = (pass + 1) * PassLength;
        if (clock >= end - GameLoop.Tolerance)
            return clock;
        if (clock < begin - GameLoop.Tolerance)
            return begin;

        limit = Math.Min(limit, end);
        var stop = NextStop(length);
        return IsReturning || stop <= position + GameLoop.Tolerance ? limit : begin + TimeOf(stop, clock - begin, limit - begin);
    }

    void StartPass()
    {
        if (loopKind == LoopKind.Incremental)
            RestartStepsFromCurrent();
        else if (!IsReturning)
            RewindSteps();
    }

    void RewindSteps()
    {
        for (var i = steps.Count - 1; i >= 0; i--)
            steps[i].Tween?.Rewind();
        ResetProgress();
    }

    void RestartStepsFromCurrent()
    {
        foreach (var step in steps)
            step.Tween?.RestartFromCurrent();
        ResetProgress();
    }

    void ResetProgress()
    {
        position = BeforeStart;
        aim = default;
        foreach (var step in steps)
            step.IsDone = false;
    }

    /// <summary>Moves the steps to a time within the current loop.</summary>
    void RunPass(double seconds, bool calls)
    {
        if (calls && seconds < Delay - GameLoop.Tolerance)
            return;

        var time = Math.Max(seconds - Delay, 0);
        var destination = PositionAt(IsReturning ? EasedLength - time : time);
        aim = (time, destination);
        if (destination < position)
            Backward(destination, isSwing: calls && !IsReturning);
        else
            Forward(destination, calls && !IsReturning);
    }

    double PositionAt(double time)
    {
        var (start, from) = easedFrom;
        if (time >= EasedLength - GameLoop.Tolerance)
            return length;
        if (!HasEase)
            return time;
        if (time <= start)
            return start > 0 ? from * time / start : 0;

        // An ease that touches its end early does not finish the last steps, since that would depend on the frame timing.
        var span = length - from;
        return from + Math.Clamp(span * Eased((float)((time - start) / span)), 0, Math.Max(span - Nudge, 0));
    }

    /// <summary>The first time in a range at which the ease reaches a position; the end of the range if it never does.</summary>
    double TimeOf(double destination, double from, double to)
    {
        if (!HasEase)
            return Math.Min(destination, to);

        // A step counts as reached within the tolerance, where a flat ease lingers for long.
        destination -= 0.99 * GameLoop.Tolerance;
        var late = from;
        while (late < to && PositionAt(late) < destination)
        {
            from = late;
            late = Math.Min(late + EaseResolution, to);
        }

        while (late - from > GameLoop.Tolerance / 100)
        {
            var middle = (from + late) / 2;
            if (PositionAt(middle) < destination)
                from = middle;
            else
                late = middle;
        }

        return late;
    }

    /// <summary>
    /// Stops at every start and end of a step, also inside nested sequences, so that one long update equals many short ones.
    /// </summary>
    void Forward(double destination, bool calls)
    {
        var move = moves;
        do
        {
            position = NextStop(destination);
            for (var i = 0; i < steps.Count && steps[i].Start <= position + GameLoop.Tolerance; i++)
            {
                RunStep(steps[i], calls);
                if (HasMovedSince(move))
                    return;
            }
        }
        while (position < destination);
    }

    double NextStop(double destination)
    {
        foreach (var step in steps)
        {
            if (step.Start > position + GameLoop.Tolerance)
                return Math.Min(destination, step.Start);
            if (step.End <= position + GameLoop.Tolerance)
                continue;

            destination = Math.Min(destination, step.End);
            if (step.Tween is Sequence { IsActive: true, IsComplete: false } nested)
                destination = Math.Min(destination, Math.Max(step.Start + nested.NextEvent(destination - step.Start), position + Nudge));
        }

        return destination;
    }

    void RunStep(Step step, bool calls)
    {
        if (step.Tween is { } tween)
        {
            if (!calls || !tween.IsHeldAfter(position - step.Start))
                tween.MoveTo(position - step.Start, calls);
        }
        else if (calls && !step.IsDone)
        {
            step.IsDone = true;
            Listeners.Call(step.Call, this, static call => call());
        }
    }

    /// <summary>Moves the steps backwards. Steps of zero length are neither run nor undone.</summary>
    /// <param name="isSwing">Whether this is only an ease running backwards for a while, after which the sequence continues.</param>
    void Backward(double destination, bool isSwing)
    {
        position = destination;
        for (var i = steps.Count - 1; i >= 0; i--)
            if (steps[i].Tween is { Total: > GameLoop.Tolerance } tween && (!isSwing || tween.CanSwingBack))
                tween.MoveTo(Math.Max(position - steps[i].Start, 0), calls: false);
    }

    /// <summary>A tween, a call or a pause.</summary>
    sealed class Step
    {
        internal Tween? Tween { get; init; }
        internal Action? Call { get; init; }
        internal double Pause { get; init; }
        internal bool IsJoined { get; init; }
        internal double Start { get; set; }
        internal bool IsDone { get; set; }

        internal double End => Start + (Tween?.Total ?? Pause);
    }
}
