namespace Engine.Tweens;

/// <summary>All tweens that aren't over and no step of a sequence, in the order of their making.</summary>
static class RunningTweens
{
    /// <summary>Room at the start; it grows as needed.</summary>
    const int Room = 400;

    static readonly Static<List<Tween>> all = new(() => new List<Tween>(Room));

    internal static IEnumerable<Tween> All => all.Value.Where(tween => tween.owner is null && tween.IsActive);

    internal static void Add(Tween tween) => all.Value.Add(tween);

    /// <summary>Moves all on by a frame. Those made meanwhile wait for the next one.</summary>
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
