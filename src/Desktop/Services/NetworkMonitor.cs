using Engine;
using Engine.Platform;
using Modules.Networking;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of <see cref="ReachabilityAndroid"/>: reports what <see cref="Network"/> says, checked once a second.</summary>
sealed class NetworkMonitor : IPlatformClass
{
    Poller? poller;

    static int Status => (int)ReachabilityEditor.NetworkStatusByType(Network.Reachability);

    public object? Call(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzNetworkReachabilityInit", [IPexanorCallback changed]):
                poller ??= new SceneObject("network", parent: null).Add<Poller>();
                poller.changed = changed;
                return null;
            case ("QzNetworkReachabilityNetworkStatus", []):
                return Status;
            default:
                throw new MissingMethodException(ReachabilityAndroid.ClassName, methodName);
        }
    }

    sealed class Poller : Component
    {
        const float IntervalSeconds = 1;

        internal IPexanorCallback? changed;

        int reported;
        double nextCheck;

        protected override void OnCreated()
        {
            Owner.MakePersistent();
            reported = Status;
        }

        protected override void OnFrame(float deltaTime)
        {
            if (Time.RealNow < nextCheck)
                return;

            nextCheck = Time.RealNow + IntervalSeconds;
            var status = Status;
            if (status != reported)
                Report(status);
        }

        void Report(int status)
        {
            reported = status;
            PlatformThread.Post(() => changed?.OnCallback(status));
        }
    }
}
