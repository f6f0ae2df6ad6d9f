using Engine;

namespace Modules.Networking;

/// <summary>The game's one view of the network's status. Changes are raised on the thread on which the platform reports them.</summary>
public sealed class ReachabilityHandler
{
    static readonly Static<ReachabilityHandler?> instance = new(() => null);

    NetworkStatus networkStatus;

    ReachabilityHandler() => networkStatus = new ReachabilityAndroid(SetNetworkStatus).GetNetworkStatus();

    public event Action<NetworkStatus>? NetworkReachabilityStatusChanged;

    public static ReachabilityHandler Instance => instance.Value ??= new ReachabilityHandler();

    public NetworkStatus NetworkStatus
    {
        get => networkStatus;
        set
        {
            if (networkStatus == value)
                return;

            networkStatus = value;
            NetworkReachabilityStatusChanged?.Invoke(value);
        }
    }

    public void SetNetworkStatus(NetworkStatus status) => NetworkStatus = status;
}
