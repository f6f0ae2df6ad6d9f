namespace Engine;

/// <summary>Everything static in the process, set back by one call.</summary>
public static class StaticState
{
    static readonly List<Action> resets = [];

    internal static void Add(Action reset)
    {
        lock (resets)
            resets.Add(reset);
    }

    /// <summary>Gives every <see cref="Static{T}"/> its initial value again.</summary>
    public static void Reset()
    {
        Action[] all;
        lock (resets)
            all = [.. resets];
        foreach (var reset in all)
            reset();
    }
}
