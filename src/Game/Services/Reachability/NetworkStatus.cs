namespace Modules.Networking;

/// <summary>Whether the network can be reached, and how.</summary>
public enum NetworkStatus
{
    NotReachable = 0,

    /// <summary>Mobile data.</summary>
    ReachableViaWwan = 1,

    /// <summary>A local network.</summary>
    ReachableViaWiFi = 2,
}
