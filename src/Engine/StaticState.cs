namespace Engine;

/// <summary>Resets all static game state with one call.</summary>
public static class StaticState
{
    static readonly List<Action> resets = [];

    internal static void Add(Action reset)
    {
        lock (resets)
            resets.Add(reset);
    }

    /// <summary>Restores every <see cref="Static{T}"/> to its initial value.</summary>
    public static void Reset()
    {
        Action[] all;
        lock (resets)
            all = [.. resets];
        foreach (var reset in all)
            reset();
    }
}
