namespace Modules.Scheduling;

/// <summary>One-shot callbacks, grouped by key. Not used by the game.</summary>
public sealed class CallbackCache<T>
{
    readonly Dictionary<string, List<Action<T>>> callbacks = [];

    public void AddCallback(string key, Action<T> callback)
    {
        if (!callbacks.TryGetValue(key, out var waiting))
            callbacks[key] = waiting = [];
        if (!waiting.Contains(callback))
            waiting.Add(callback);
    }

    /// <summary>Calls the key's callbacks, including any added meanwhile, and removes the key. False if the key is absent.</summary>
    public bool Call(string key, T arg)
    {
        if (!callbacks.TryGetValue(key, out var waiting))
            return false;

        for (var i = 0; i < waiting.Count; i++)
            waiting[i](arg);
        callbacks.Remove(key);
        return true;
    }

    public bool DoesCallersExist(string key) => callbacks.ContainsKey(key);

    public void RemoveAll(string key) => callbacks.Remove(key);
}
