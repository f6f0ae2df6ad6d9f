namespace Quenlith.Services;

/// <summary>Makes the objects that the platform's side calls back through.</summary>
public static class QzAndroidJavaCallback
{
    /// <summary>The time of a callback that runs at once.</summary>
    public const float AtOnce = -1;

    /// <summary>
    /// A proxy for a callback whose parameters match the platform's arguments. With a negative time it runs at once on the
    /// platform's thread, otherwise on the main thread after that many real seconds.
    /// </summary>
    public static NativeProxyCallback ProxyCallback(Delegate? callback, float time) => new(callback, time);
}
