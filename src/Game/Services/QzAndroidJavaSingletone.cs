using Engine;

namespace Quenlith.Services;

/// <summary>Base of the service wrappers: calls their platform-side class. T is the deriving wrapper.</summary>
public abstract class QzAndroidJavaSingletone<T>
{
    sealed class State
    {
        internal IPlatformClass? instance;
        internal string? className;
    }

    static readonly Static<State> state = new(() => new State());

    public static IPlatformClass Instance => state.Value.instance ??= Platform.Find(Platform.NameOf(ClassName));

    static string ClassName => string.IsNullOrEmpty(state.Value.className) ? typeof(T).Name : state.Value.className;

    /// <summary>Overrides the platform class's name, which defaults to that of T. Call it before the first platform call.</summary>
    public static void RegisterClassName(string name) => state.Value.className = name;

    public static void CallStatic(string methodName, params object?[] args) => Instance.Call(methodName, args);

    public static ReturnType CallStatic<ReturnType>(string methodName, params object?[] args) =>
        (ReturnType)Instance.Call(methodName, args)!;

    /// <summary>A callback that runs at once, on the platform's thread.</summary>
    protected static NativeProxyCallback Proxy(Delegate? callback) => QzAndroidJavaCallback.ProxyCallback(callback, QzAndroidJavaCallback.AtOnce);

    /// <summary>A dictionary crosses the bridge as three arguments: its count, its keys and its values.</summary>
    protected static object?[] ToArguments(Dictionary<string, string>? entries) =>
        [entries?.Count ?? 0, entries?.Keys.ToArray(), entries?.Values.ToArray()];
}
