using Engine;

namespace Quenlith.Downloading.RoutineChains;

/// <summary>Steps that run one after the other, from the next frame on. A finished chain returns to the pool.</summary>
public sealed class ChainBase
{
    static readonly Static<MemoryPool<ChainBase, Component>> basePool =
        new(() => new(onSpawn: (chain, host) => chain.Setup(host), onDespawn: chain => chain.Clear()));

    readonly MemoryPool<Chain> chainPool = new(onDespawn: step => step.Clear());
    readonly Queue<Chain> chainQueue = [];
    Component? target;
    bool isPlay = true;

    /// <summary>Counts its uses, so that a wait for an earlier use ends when the pool reuses the chain.</summary>
    int job;

    public static MemoryPool<ChainBase, Component> BasePool => basePool.Value;

    public bool KeepWaiting => isPlay;

    /// <summary>A coroutine that ends with the chain's present job.</summary>
    public IEnumerator<Wait> AsRoutine() => Await(job);

    public ChainBase Play(IEnumerator<Wait> routine) => Add(chainPool.Spawn().SetupRoutine(routine, target!));

    public ChainBase Sequential(params IEnumerable<IEnumerator<Wait>> routines)
    {
        foreach (var routine in routines)
            Play(routine);
        return this;
    }

    public ChainBase Parallel(params IEnumerable<IEnumerator<Wait>> routines) => Add(chainPool.Spawn().SetupParallel([.. routines], target!));

    /// <summary>Runs the coroutines in parallel batches; the next batch starts when all of the previous one have ended.</summary>
    public ChainBase Parallel(int maxParallelsInRaw, IEnumerable<IEnumerator<Wait>> routines)
    {
        foreach (var bunch in SplitPerBunches(routines, maxParallelsInRaw))
            Parallel(bunch);
        return this;
    }

    /// <summary>Waits for seconds of scaled time.</summary>
    public ChainBase Wait(float waitSec) => Play(WaitRoutine(waitSec));

    public ChainBase Call(Action action) => Add(chainPool.Spawn().SetupNon(action, target!));

    public static IEnumerable<T[]> SplitPerBunches<T>(IEnumerable<T> collection, int countPerBunch) => collection.Chunk(countPerBunch);

    void Setup(Component host)
    {
        isPlay = true;
        target = host;
        job++;
        host.StartRoutine(Routine());
    }

    void Clear()
    {
        target = null;
        chainQueue.Clear();
    }

    ChainBase Add(Chain step)
    {
        chainQueue.Enqueue(step);
        return this;
    }

    IEnumerator<Wait> Routine()
    {
        yield return Engine.Wait.ForFrame;
        while (chainQueue.TryDequeue(out var step))
        {
            yield return Engine.Wait.For(step.Play());
            chainPool.Despawn(step);
        }

        isPlay = false;
        BasePool.Despawn(this);
    }

    IEnumerator<Wait> Await(int awaitedJob)
    {
        yield return Engine.Wait.Until(() => job != awaitedJob || !isPlay);
    }

    static IEnumerator<Wait> WaitRoutine(float seconds)
    {
        yield return Engine.Wait.For(seconds);
    }
}
