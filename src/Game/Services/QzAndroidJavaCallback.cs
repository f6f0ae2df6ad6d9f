namespace Quenlith.Services;

/// <summary>Makes the objects that the platform's side calls back through.</summary>
public static class QzAndroidJavaCallback
{
    /// <summary>The time of a callback that runs at once.</summary>
    public const float AtOnce = -1;

    /// <summary>
    /// Passes what the platform tells to a callable that takes just that. With a negative time it is called at once, on the
    /// platform's thread; else after so many real seconds, on the main thread.
    /// </summary>
    public static NativeProxyCallback ProxyCallback(Delegate? callback, float time) => new(callback, time);
}
