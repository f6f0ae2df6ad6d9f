namespace Engine;

/// <summary>Invokes each handler of an event. An exception is logged and reaches neither the other handlers nor the caller.</summary>
public static class Listeners
{
    public static void Call<T>(T? listeners, object subject, Action<T> call) where T : Delegate =>
        Call(listeners, subject, call, static (listener, call) => call(listener));

    /// <summary>Passes a value to the call, so that it can be a static lambda and allocate nothing.</summary>
    public static void Call<T, TValue>(T? listeners, object subject, TValue value, Action<T, TValue> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                call(listener, value);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"A listener of {subject}");
            }
    }
}
