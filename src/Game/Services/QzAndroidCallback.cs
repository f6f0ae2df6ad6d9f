using Engine;
using Engine.Platform;
using Modules.Scheduling;

namespace Quenlith.Services;

/// <summary>The callable behind a proxy, and when it runs: at once for a negative time, else that many real seconds later.</summary>
public sealed class QzAndroidCallback
{
    static readonly Static<SceneObject?> dummyObject = new(() => null);

    float time;

    public QzAndroidCallback(Delegate? callback, float time) => Setup(callback, time);

    /// <summary>While null, every call is ignored.</summary>
    public Delegate? ProxyCallback { get; private set; }

    public void Setup(Delegate? callback, float t)
    {
        ProxyCallback = callback;
        time = t;
    }

    /// <summary>An immediate call runs on the caller's thread, a delayed one on the main thread.</summary>
    public void DynamicInvoke(object?[] args)
    {
        if (ProxyCallback is not { } callback)
            return;

        if (time >= 0)
            MainThread.Post(() => Scheduler.Instance.CallMethodWithDelay(Dummy(), () => callback.DynamicInvoke(args), time, true));
        else
            callback.DynamicInvoke(args);
    }

    /// <summary>The owner of all delayed calls.</summary>
    static SceneObject Dummy()
    {
        if (!dummyObject.Value.IsAlive())
            dummyObject.Value = new SceneObject("AndroidCallbacksDummy");
        return dummyObject.Value;
    }
}
