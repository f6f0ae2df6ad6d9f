/*
 * Translates the engine's reachability into NetworkStatus, for direct queries and for the changes
 * that its handler finds by polling. A change runs from the handler through
 * InternetReachabilityChanged to Report and the stored setter.
 */
using Engine.Platform;

namespace Modules.Networking;

/// <summary>The network's status for runs without a platform side: the engine's own, polled once a second.</summary>
public sealed class ReachabilityEditor : Reachability
{
    /// <summary>
    /// The base constructor stores the setter before this body starts the polling, so a first
    /// report already has a receiver.
    /// </summary>
    public ReachabilityEditor(Action<NetworkStatus> setter) : base(setter) => Handler.Initialize(this);

    public ReachabilityEditorHandler Handler { get; } = new();

    /// <summary>
    /// A value without a case of its own counts as not reachable.
    /// </summary>
    public static NetworkStatus NetworkStatusByType(NetworkReachability kind) => kind switch
    {
        NetworkReachability.ReachableViaCarrierDataNetwork => NetworkStatus.ReachableViaWwan,
        NetworkReachability.ReachableViaLocalAreaNetwork => NetworkStatus.ReachableViaWiFi,
        _ => NetworkStatus.NotReachable,
    };

    public override NetworkStatus GetNetworkStatus() => NetworkStatusByType(Network.Reachability);

    public void InternetReachabilityChanged(NetworkReachability kind) => Report(NetworkStatusByType(kind));
}
