/*
 * Registers the platform class's name, hands that class a callback for changes and asks it for the
 * current status on demand. Changes go through the base class's Report to the setter stored last,
 * not to this instance.
 */
using Quenlith.Services;
using Bridge = Quenlith.Services.QzAndroidJavaSingletone<Modules.Networking.ReachabilityAndroid>;

namespace Modules.Networking;

/// <summary>The network's status as the platform's side reports it.</summary>
public sealed class ReachabilityAndroid : Reachability
{
    public const string ClassName = "QzNetworkReachability";

    const string MethodInit = "QzNetworkReachabilityInit";
    const string MethodGetNetworkStatus = "QzNetworkReachabilityNetworkStatus";

    public ReachabilityAndroid(Action<NetworkStatus> setter) : base(setter)
    {
        // The calls below and in GetNetworkStatus give only a method name, so the class name is
        // registered first.
        Bridge.RegisterClassName(ClassName);
        Bridge.CallStatic(MethodInit, QzAndroidJavaCallback.ProxyCallback(NetworkReachabilityChanged, QzAndroidJavaCallback.AtOnce));
    }

    public override NetworkStatus GetNetworkStatus() => (NetworkStatus)Bridge.CallStatic<int>(MethodGetNetworkStatus);

    /// <summary>
    /// The cast is unchecked, so the platform's numbers have to match NetworkStatus: 2 becomes
    /// ReachableViaWiFi.
    /// </summary>
    static void NetworkReachabilityChanged(int networkStatus) => Report((NetworkStatus)networkStatus);
}
