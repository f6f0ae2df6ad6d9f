namespace Modules.Match3.PatternCache;

/// <summary>Keeps one cell cache for each class of pattern, since the classes differ in what counts as a booster.</summary>
public class CacheRegistry(Board board)
{
    readonly Dictionary<Type, CacheProxy> cache = [];
    Type? lastType;
    CacheProxy? lastProxy;

    /// <summary>The cache of a pattern class, made on first request. A search asks for one class many times in a row.</summary>
    public CacheProxy this[Type patternType]
    {
        get
        {
            if (ReferenceEquals(patternType, lastType))
                return lastProxy!;

            if (!cache.TryGetValue(patternType, out lastProxy))
                cache[patternType] = lastProxy = new CacheProxy(board);
            lastType = patternType;
            return lastProxy;
        }
    }

    /// <summary>Invalidates all results for the current level part.</summary>
    public void Discard()
    {
        foreach (var proxy in cache.Values)
            proxy.Discard();
    }
}
