using Engine;
using Engine.Platform;
using Modules.Scheduling;

namespace Quenlith.Services;

/// <summary>What the platform's side holds in order to call back.</summary>
public sealed class NativeProxyCallback(Delegate? proxyCallback, float time)
{
    static readonly Static<SceneObject?> dummyObject = new(() => null);

    /// <summary>The arguments must be those that the callable takes. One without a callable ignores every call.</summary>
    public void OnCallback(params object?[] arguments)
    {
        if (proxyCallback is null)
            return;

        if (time >= 0)
            MainThread.Post(() => Scheduler.Instance.CallMethodWithDelay(Dummy(), () => proxyCallback.DynamicInvoke(arguments), time, true));
        else
            proxyCallback.DynamicInvoke(arguments);
    }

    /// <summary>The owner of all delayed calls.</summary>
    static SceneObject Dummy()
    {
        if (!dummyObject.Value.IsAlive())
            dummyObject.Value = new SceneObject("AndroidCallbacksDummy");
        return dummyObject.Value;
    }
}
