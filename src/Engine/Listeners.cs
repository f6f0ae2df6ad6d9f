namespace Engine;

/// <summary>Calls everybody who listens. A failure is logged and reaches neither the others nor the caller.</summary>
public static class Listeners
{
    public static void Call<T>(T? listeners, object subject, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                call(listener);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"A listener of {subject}");
            }
    }
}
