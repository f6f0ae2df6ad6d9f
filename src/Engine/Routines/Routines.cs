namespace Engine;

/// <summary>Runs all routines, once a frame and in order of their start.</summary>
static class Routines
{
    static readonly Static<List<Routine>> running = new(() => []);
    static readonly Static<int> pass = new(() => 0);

    /// <summary>The number of passes over all routines so far.</summary>
    internal static int Pass => pass.Value;

    internal static Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.isDead || !owner.Owner.IsActiveInHierarchy)
        {
            Log.Warning($"{owner} is inactive and can't start a routine.", owner);
            steps.Dispose();
            return routine;
        }

        running.Value.Add(routine);
        routine.Start();
        return routine;
    }

    internal static void Stop(Component owner)
    {
        if (owner.Owner.routineCount == 0)
            return;

        for (var i = 0; i < running.Value.Count; i++)
            if (running.Value[i].Owner == owner)
                running.Value[i].Stop();
    }

    /// <summary>Ends all routines of an object that has become inactive.</summary>
    internal static void Stop(SceneObject owner)
    {
        if (owner.routineCount == 0)
            return;

        for (var i = 0; i < running.Value.Count; i++)
            if (running.Value[i].Owner.Owner == owner)
                running.Value[i].Stop();
    }

    internal static void Advance()
    {
        TickAll(static routine => routine.Tick());
        running.Value.RemoveAll(static routine => !routine.IsRunning);
    }

    internal static void AdvanceFrameEnd() => TickAll(static routine => routine.TickFrameEnd(Pass));

    /// <summary>Routines that start during the pass wait for the next one.</summary>
    static void TickAll(Action<Routine> tick)
    {
        pass.Value++;
        var routines = running.Value;
        var count = routines.Count;
        for (var i = 0; i < count; i++)
            if (routines[i].IsRunning)
                tick(routines[i]);
    }
}
