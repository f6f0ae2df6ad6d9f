using Engine;

namespace Modules.Networking;

/// <summary>A source of the network's status. All sources report changes to the setter of the one that was made last.</summary>
public abstract class Reachability
{
    static readonly Static<Action<NetworkStatus>?> networkStatusSetter = new(() => null);

    protected Reachability(Action<NetworkStatus> setter) => networkStatusSetter.Value = setter;

    public abstract NetworkStatus GetNetworkStatus();

    protected static void Report(NetworkStatus status) => networkStatusSetter.Value?.Invoke(status);
}
