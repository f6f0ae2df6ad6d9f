using Engine;

namespace Quenlith.Downloading.RoutineChains;

/// <summary>One step of a chain: a coroutine, several coroutines in parallel, or a plain action.</summary>
public sealed class Chain
{
    enum EnumeratorType
    {
        Single = 0,
        Parallel = 1,
        NonRoutine = 2,
    }

    EnumeratorType type;
    Component? target;
    IEnumerator<Wait>? sequentialRoutine;
    IEnumerator<Wait>[]? parallelRoutines;
    Action? action;

    public Chain SetupRoutine(IEnumerator<Wait> routine, Component host)
    {
        sequentialRoutine = routine;
        return Setup(EnumeratorType.Single, host);
    }

    public Chain SetupParallel(IEnumerator<Wait>[] routines, Component host)
    {
        parallelRoutines = routines;
        return Setup(EnumeratorType.Parallel, host);
    }

    public Chain SetupNon(Action call, Component host)
    {
        action = call;
        return Setup(EnumeratorType.NonRoutine, host);
    }

    public void Clear()
    {
        target = null;
        sequentialRoutine = null;
        parallelRoutines = null;
        action = null;
    }

    /// <summary>Starts the step; null if it is over already. An action that fails is logged, and the chain goes on.</summary>
    public Routine? Play()
    {
        if (type != EnumeratorType.NonRoutine)
            return target!.StartRoutine(type == EnumeratorType.Single ? sequentialRoutine! : Parallel(parallelRoutines!));

        Listeners.Call(action, nameof(RoutineChain), static call => call());
        return null;
    }

    Chain Setup(EnumeratorType kind, Component host)
    {
        type = kind;
        target = host;
        return this;
    }

    IEnumerator<Wait> Parallel(IEnumerator<Wait>[] routines)
    {
        var ended = 0;
        foreach (var routine in routines)
            RoutineChain.StartChain(target!).Play(routine).Call(() => ended++);
        yield return Wait.Until(() => ended == routines.Length);
    }
}
