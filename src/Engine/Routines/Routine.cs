namespace Engine;

/// <summary>A started routine (a coroutine): work that spans frames, written as an iterator. This is the handle to stop it by.</summary>
public sealed class Routine
{
    readonly List<Routine> waiters = [];

    /// <summary>Null after the end, so that a handle which is kept holds none of the iterator's variables in memory.</summary>
    IEnumerator<Wait>? steps;

    Wait wait;
    float remaining;
    int waitsSinceFrame;
    int waitsSincePass;
    bool isStepping;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        this.steps = steps;
    }

    /// <summary>Whether it has neither ended nor been stopped.</summary>
    public bool IsRunning { get; private set; }

    internal Component Owner { get; }

    /// <summary>Stops the routine. Safe to call from inside it, and after it has ended.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;

        IsRunning = false;
        Owner.Owner.routineCount--;
        if (!isStepping)
            Dispose();
    }

    internal void Start()
    {
        IsRunning = true;
        Owner.Owner.routineCount++;
        Continue();
    }

    /// <summary>Resumes if the wait is over. A wait never ends in the frame in which it began.</summary>
    internal void Tick()
    {
        if (waitsSinceFrame != Time.Frame && IsWaitOver())
            Continue();
    }

    /// <summary>Resumes if it has been waiting for the end of the frame since before this pass.</summary>
    internal void TickFrameEnd(int pass)
    {
        if (wait.kind == Wait.Kind.FrameEnd && waitsSincePass < pass)
            Continue();
    }

    bool IsWaitOver() => wait.kind switch
    {
        Wait.Kind.Frame => true,
        Wait.Kind.Seconds => (remaining -= Time.Delta) <= GameLoop.Tolerance,
        Wait.Kind.RealSeconds => (remaining -= Time.RealDelta) <= GameLoop.Tolerance,
        Wait.Kind.Condition => IsConditionMet(),
        Wait.Kind.Routine => !((Routine)wait.subject!).IsRunning,
        _ => false,
    };

    void Continue()
    {
        isStepping = true;
        while (IsRunning && Step() && !BeginWait())
        {
        }

        isStepping = false;
        if (IsRunning)
            return;

        Dispose();
        foreach (var waiter in waiters)
            if (waiter.IsRunning && waiter.wait.subject == this)
                waiter.Continue();
        waiters.Clear();
    }

    /// <summary>Runs the iterator to its next yield; false when it has ended.</summary>
    bool Step()
    {
        try
        {
            if (steps!.MoveNext())
            {
                wait = steps.Current;
                return IsRunning;
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"A routine of {Owner}");
        }

        Stop();
        return false;
    }

    /// <summary>Begins the wait; false when there is nothing to wait for.</summary>
    bool BeginWait()
    {
        remaining = wait.seconds;
        waitsSinceFrame = Time.Frame;
        waitsSincePass = Routines.Pass;
        if (wait.kind == Wait.Kind.Condition)
            return !IsConditionMet();
        if (wait.kind != Wait.Kind.Routine)
            return true;

        if (wait.subject is not Routine { IsRunning: true } other)
            return false;

        other.waiters.Add(this);
        return true;
    }

    /// <summary>Disposes the iterator, which runs its finally blocks.</summary>
    void Dispose()
    {
        try
        {
            steps?.Dispose();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The end of a routine of {Owner}");
        }

        steps = null;
        wait = default;
    }

    bool IsConditionMet()
    {
        try
        {
            return ((Func<bool>)wait.subject!)();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"A condition that {Owner} waits for");
            Stop();
            return false;
        }
    }
}
