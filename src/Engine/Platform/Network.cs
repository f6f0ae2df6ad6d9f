using System.Net.NetworkInformation;

namespace Engine.Platform;

/// <summary>
/// Whether the network can be reached. It counts as reachable, unless the preference "network" is "offline", or is "system",
/// which asks the operating system.
/// </summary>
public static class Network
{
    public const string PreferenceKey = "network";
    public const string Online = "online";
    public const string Offline = "offline";
    public const string AskSystem = "system";

    public static NetworkReachability Reachability => Preferences.Current.GetString(PreferenceKey) switch
    {
        Offline => NetworkReachability.NotReachable,
        AskSystem => ReadSystemState(),
        _ => NetworkReachability.ReachableViaLocalAreaNetwork,
    };

    static NetworkReachability ReadSystemState()
    {
        var kinds = NetworkInterface.GetAllNetworkInterfaces()
            .Where(adapter => adapter.OperationalStatus == OperationalStatus.Up)
            .Select(adapter => adapter.NetworkInterfaceType)
            .Where(kind => kind is not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel))
            .ToList();
        if (kinds.Count == 0)
            return NetworkReachability.NotReachable;

        return kinds.TrueForAll(kind => kind is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2)
            ? NetworkReachability.ReachableViaCarrierDataNetwork
            : NetworkReachability.ReachableViaLocalAreaNetwork;
    }
}
