using Engine;

namespace Quenlith.Downloading.RoutineChains;

/// <summary>Creates chains of coroutines. Add all steps to a chain in the frame in which it was taken.</summary>
public static class RoutineChain
{
    /// <summary>The host component of the chains' routines.</summary>
    sealed class Dispatch : Component;

    static readonly Static<Component?> instance = new(() => null);

    public static Component Instance => instance.Value ??= CreateHost();

    /// <summary>A chain that runs for as long as the game does.</summary>
    public static ChainBase Start => StartChain(Instance);

    public static ChainBase StartChain(Component host) => ChainBase.BasePool.Spawn(host);

    public static void StopAll() => Instance.StopRoutines();

    static Dispatch CreateHost()
    {
        var host = new SceneObject(nameof(RoutineChain));
        host.MakePersistent();
        return host.Add<Dispatch>();
    }
}
