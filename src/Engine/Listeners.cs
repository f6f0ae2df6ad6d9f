namespace Engine;

/// <summary>Calls everybody who listens. A failure is logged and reaches neither the others nor the caller.</summary>
public static class Listeners
{
    public static void Call<T>(T? listeners, object subject, Action<T> call) where T : Delegate =>
        Call(listeners, subject, call, static (listener, call) => call(listener));

    /// <summary>Hands a value on to the call, which can then be static and allocates nothing.</summary>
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
