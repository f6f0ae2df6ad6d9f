namespace Engine.Tweens;

/// <summary>All active top-level tweens, in order of creation.</summary>
static class RunningTweens
{
    /// <summary>The list grows beyond it as needed.</summary>
    const int InitialCapacity = 400;

    static readonly Static<List<Tween>> all = new(() => new List<Tween>(InitialCapacity));

    internal static IEnumerable<Tween> All => all.Value.Where(tween => tween.owner is null && tween.IsActive);

    internal static void Add(Tween tween) => all.Value.Add(tween);

    /// <summary>Advances all tweens by a frame. Those created meanwhile start in the next one.</summary>
    internal static void Advance()
    {
        var tweens = all.Value;
        var count = tweens.Count;
        for (var i = 0; i < count; i++)
            if (tweens[i].owner is null)
                tweens[i].Advance();

        tweens.RemoveAll(static tween => tween.owner is not null || !tween.IsActive);
    }

    /// <summary>Ends those that match the key now. The key is passed through, so that callers need no closure.</summary>
    internal static void Kill<T>(T key, Func<Tween, T, bool> matches, bool complete)
    {
        var tweens = all.Value;
        var count = tweens.Count;
        for (var i = 0; i < count; i++)
            if (tweens[i].owner is null && tweens[i].IsActive && matches(tweens[i], key))
                tweens[i].Kill(complete);
    }
}
