namespace Engine.Tweens;

/// <summary>How a sequence brings its steps from one moment to another.</summary>
public sealed partial class Sequence
{
    sealed class Step(double start, Tween? tween, Action? call)
    {
        internal readonly double start = start;
        internal readonly Tween? tween = tween;
        internal readonly Action? call = call;
        internal bool isDone;

        internal double End => start + (tween?.Total ?? 0);
    }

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

    /// <summary>The delay is part of every loop.</summary>
    internal override double Lead => 0;

    internal override double PassLength => Delay + EasedLength;

    double EasedLength => easedFrom.Time + length - easedFrom.Position;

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

    internal override void ShowStart()
    {
        pass = 0;
        RewindSteps();
    }

    internal override void ShowEnd()
    {
        foreach (var step in steps)
            step.tween?.ShowEnd();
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
            steps[i].tween?.Rewind();
        Forget();
    }

    void LetStepsGoOn()
    {
        foreach (var step in steps)
            step.tween?.GoOn();
        Forget();
    }

    void Forget()
    {
        position = BeforeStart;
        foreach (var step in steps)
            step.isDone = false;
    }

    /// <summary>Brings the steps to where they are so many seconds after the start of the present loop.</summary>
    void RunPass(double seconds, bool calls)
    {
        if (calls && seconds < Delay - GameLoop.Tolerance)
            return;

        var time = Math.Max(seconds - Delay, 0);
        var goal = PositionAt(IsReturning ? EasedLength - time : time);
        if (goal < position)
            Backward(goal);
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

        var span = length - from;
        return from + span * Math.Clamp(Eased((float)((time - start) / span)), 0, 1);
    }

    /// <summary>Stops at every start and end of a step, so that a long stretch gives the same as many short ones.</summary>
    void Forward(double goal, bool calls)
    {
        var move = moves;
        do
        {
            position = NextStop(goal);
            for (var i = 0; i < steps.Count && steps[i].start <= position + GameLoop.Tolerance; i++)
            {
                Make(steps[i], calls);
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
            if (step.start > position + GameLoop.Tolerance)
                return Math.Min(goal, step.start);
            if (step.End > position + GameLoop.Tolerance)
                goal = Math.Min(goal, step.End);
        }

        return goal;
    }

    void Make(Step step, bool calls)
    {
        if (step.tween is not null)
            step.tween.MoveTo(position - step.start, calls);
        else if (calls && !step.isDone)
        {
            step.isDone = true;
            Listeners.Call(step.call, this, static call => call());
        }
    }

    void Backward(double goal)
    {
        position = goal;
        for (var i = steps.Count - 1; i >= 0; i--)
            steps[i].tween?.MoveTo(Math.Max(position - steps[i].start, 0), calls: false);
    }
}
