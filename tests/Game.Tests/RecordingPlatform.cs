using Modules.Networking;
using Quenlith.Services;

namespace Quenlith.Tests;

/// <summary>Stands in for a class of the platform: takes every call, notes it and answers what it is told to.</summary>
sealed class RecordingPlatform : IPlatformClass
{
    internal readonly List<(string Method, object?[] Arguments)> calls = [];
    internal readonly Dictionary<string, object?> answers = new() { ["QzNetworkReachabilityNetworkStatus"] = (int)NetworkStatus.ReachableViaWiFi };

    internal void RegisterForAllServices()
    {
        string[] services =
        [
            nameof(QzActivity), nameof(QzFirebaseManager), nameof(QzAppsflyerManager), nameof(QzFacebookManager), nameof(QzStoreManager),
            nameof(QzNotificationManager), ReachabilityAndroid.ClassName,
        ];
        foreach (var service in services)
            Platform.Register(Platform.NameOf(service), this);
        Platform.Register("android.os.Build$VERSION", this);
    }

    /// <summary>The arguments of each call of a method.</summary>
    internal List<object?[]> CallsOf(string method) => [.. calls.Where(call => call.Method == method).Select(call => call.Arguments)];

    public object? Call(string methodName, object?[] args)
    {
        calls.Add((methodName, args));
        return answers.GetValueOrDefault(methodName);
    }

    public object? Get(string fieldName) => answers.GetValueOrDefault(fieldName);
}
