namespace Quenlith.Services;

/// <summary>The handlers of a service's event. Any thread may add, remove and read them: the platform calls back on its own.</summary>
sealed class Subscribers<T> where T : Delegate
{
    readonly Lock gate = new();
    volatile T? handlers;

    /// <summary>Null while nobody is subscribed.</summary>
    internal T? Handlers => handlers;

    internal void Add(T handler)
    {
        lock (gate)
            handlers = (T?)Delegate.Combine(handlers, handler);
    }

    internal void Remove(T handler)
    {
        lock (gate)
            handlers = (T?)Delegate.Remove(handlers, handler);
    }
}
