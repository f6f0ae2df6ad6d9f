namespace Engine.Tweens;

/// <summary>How a sequence brings its steps from one moment to another.</summary>
public sealed partial class Sequence
{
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

    /// <summary>The least distance between two stops: just more than what counts as the same moment.</summary>
    const double Nudge = 3 * GameLoop.Tolerance;

    /// <summary>Seconds between the points at which an ease is tried, to find when it first reaches a position.</summary>
    const double EaseResolution = 1.0 / 480;

    /// <summary>A position before the first moment, which is a stop like others.</summary>
    const double BeforeStart = -1;

    /// <summary>In order of their start.</summary>
    readonly List<Step> steps = [];
    double length;

    /// <summary>The present loop, and how far its steps have come.</summary>
    int pass;
    double position = BeforeStart;

    /// <summary>The moment and position from which the ease runs: where the sequence was made longer under way.</summary>
    (double Time, double Position) easedFrom;

    /// <summary>The moment of the present loop that it was last sent to, and the position that belongs to it.</summary>
    (double Time, double Position) aim;

    /// <summary>The delay is part of every loop.</summary>
    internal override double Lead => 0;

    internal override double PassLength => Delay + EasedLength;

    double EasedLength => easedFrom.Time + length - easedFrom.Position;

    internal override bool HasCallsAtStart => owner is not null && position == BeforeStart;

    internal override bool CanSwingBack => loops == 1 && steps.TrueForAll(static step => step.Tween?.CanSwingBack != false);

    bool IsReturning => loopKind == LoopKind.Yoyo && pass % 2 == 1;

    internal override void Run(double time, bool calls)
    {
        var move = moves;
        var (goal, seconds) = PassAt(time);
        while (pass < goal)
        {
            RunPass(PassLength, calls);
            if (HasMovedSince(move))
                return;

            pass++;
            StartPass();
        }

        while (pass > goal)
        {
            RunPass(0, calls: false);
            pass--;
            if (loopKind != LoopKind.Yoyo)
                Forward(length, calls: false);
        }

        RunPass(seconds, calls);
    }

    /// <summary>The next moment of its own clock at which it may make a call, or the limit if that comes first.</summary>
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

    internal override void GoOn()
    {
        base.GoOn();
        pass = 0;
        LetStepsGoOn();
    }

    void StartPass()
    {
        if (loopKind == LoopKind.Incremental)
            LetStepsGoOn();
        else if (!IsReturning)
            RewindSteps();
    }

    void RewindSteps()
    {
        for (var i = steps.Count - 1; i >= 0; i--)
            steps[i].Tween?.Rewind();
        Forget();
    }

    void LetStepsGoOn()
    {
        foreach (var step in steps)
            step.Tween?.GoOn();
        Forget();
    }

    void Forget()
    {
        position = BeforeStart;
        aim = default;
        foreach (var step in steps)
            step.IsDone = false;
    }

    /// <summary>Brings the steps to where they are so many seconds after the start of the present loop.</summary>
    void RunPass(double seconds, bool calls)
    {
        if (calls && seconds < Delay - GameLoop.Tolerance)
            return;

        var time = Math.Max(seconds - Delay, 0);
        var goal = PositionAt(IsReturning ? EasedLength - time : time);
        aim = (time, goal);
        if (goal < position)
            Backward(goal, isSwing: calls && !IsReturning);
        else
            Forward(goal, calls && !IsReturning);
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

        // An ease that touches its end early does not finish the last steps: whether a frame saw the touch would be chance.
        var span = length - from;
        return from + Math.Clamp(span * Eased((float)((time - start) / span)), 0, Math.Max(span - Nudge, 0));
    }

    /// <summary>The first time in a span at which the ease reaches a position; the end of the span if it does not.</summary>
    double TimeOf(double goal, double from, double to)
    {
        if (!HasEase)
            return Math.Min(goal, to);

        // A step counts as reached within the tolerance, where a flat ease lingers for long.
        goal -= 0.99 * GameLoop.Tolerance;
        var late = from;
        while (late < to && PositionAt(late) < goal)
        {
            from = late;
            late = Math.Min(late + EaseResolution, to);
        }

        while (late - from > GameLoop.Tolerance / 100)
        {
            var middle = (from + late) / 2;
            if (PositionAt(middle) < goal)
                from = middle;
            else
                late = middle;
        }

        return late;
    }

    /// <summary>Stops at every start and end of a step, also inside nested sequences, so that a long stretch gives the same as many short ones.</summary>
    void Forward(double goal, bool calls)
    {
        var move = moves;
        do
        {
            position = NextStop(goal);
            for (var i = 0; i < steps.Count && steps[i].Start <= position + GameLoop.Tolerance; i++)
            {
                RunStep(steps[i], calls);
                if (HasMovedSince(move))
                    return;
            }
        }
        while (position < goal);
    }

    double NextStop(double goal)
    {
        foreach (var step in steps)
        {
            if (step.Start > position + GameLoop.Tolerance)
                return Math.Min(goal, step.Start);
            if (step.End <= position + GameLoop.Tolerance)
                continue;

            goal = Math.Min(goal, step.End);
            if (step.Tween is Sequence { IsActive: true, IsComplete: false } nested)
                goal = Math.Min(goal, Math.Max(step.Start + nested.NextEvent(goal - step.Start), position + Nudge));
        }

        return goal;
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

    /// <summary>Steps without length stay as they are: going back neither runs them nor takes them back.</summary>
    /// <param name="isSwing">An ease runs backwards for a while, and the sequence will go on.</param>
    void Backward(double goal, bool isSwing)
    {
        position = goal;
        for (var i = steps.Count - 1; i >= 0; i--)
            if (steps[i].Tween is { Total: > GameLoop.Tolerance } tween && (!isSwing || tween.CanSwingBack))
                tween.MoveTo(Math.Max(position - steps[i].Start, 0), calls: false);
    }
}
