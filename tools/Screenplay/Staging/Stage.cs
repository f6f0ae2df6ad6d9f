using System.Collections.Immutable;

namespace Screenplay;

/// <summary>The stage state that persists until a direction changes it. Each branch of a story continues with its own copy.</summary>
sealed record Stage
{
    internal const string MusicSubject = "the music";

    internal ImmutableSortedDictionary<string, Actor> Actors { get; init; } = ImmutableSortedDictionary.Create<string, Actor>(StringComparer.Ordinal);

    internal ImmutableSortedDictionary<string, Prop> Props { get; init; } = ImmutableSortedDictionary.Create<string, Prop>(StringComparer.Ordinal);

    internal string Music { get; init; } = "silence";

    internal Shot Shot { get; init; } = new();

    /// <summary>What the camera showed in the state before; null where several states lead here.</summary>
    internal View? View { get; init; }

    /// <summary>The last person on the stage who has spoken.</summary>
    internal string? Speaker { get; init; }

    /// <summary>What differs between the branches that have met here; a state can show it only one way.</summary>
    internal ImmutableSortedSet<string> Unsettled { get; init; } = ImmutableSortedSet.Create<string>(StringComparer.Ordinal);

    internal static string PlaceSubject(string person) => $"where {person} stands";

    internal static string OutfitSubject(string person) => $"what {person} wears";

    internal Actor ActorOf(Role role) => Actors.GetValueOrDefault(role.Name) ?? new Actor(role);

    internal Stage With(Actor actor) => this with { Actors = Actors.SetItem(actor.Role.Name, actor) };

    internal Stage Settle(string subject) => this with { Unsettled = Unsettled.Remove(subject) };

    /// <summary>The empty stage of the next scene, on which the music goes on and people keep their clothes.</summary>
    internal Stage Cleared() => new()
    {
        Actors = Actors.SetItems(Actors.Select(pair => KeyValuePair.Create(pair.Key, pair.Value.OffStage()))),
        Music = Music,
        Unsettled = Unsettled.Intersect([MusicSubject, .. Actors.Keys.Select(OutfitSubject)]),
    };

    /// <summary>The stage where two branches meet. Moods and the camera go back to their defaults where they differ.</summary>
    internal Stage Meet(Stage other)
    {
        var differences = Props.Keys.Union(other.Props.Keys)
            .Where(id => !Props.TryGetValue(id, out var mine) || !other.Props.TryGetValue(id, out var theirs) || !mine.LooksLike(theirs))
            .Concat(Music == other.Music ? [] : [MusicSubject]);
        var stage = this with
        {
            Shot = Shot == other.Shot ? Shot : new Shot(),
            View = View == other.View ? View : null,
            Unsettled = Unsettled.Union(other.Unsettled).Union(differences),
        };
        return Actors.Values.Concat(other.Actors.Values).Select(actor => actor.Role).Distinct()
            .Aggregate(stage, (met, role) => met.Meet(ActorOf(role), other.ActorOf(role)));
    }

    Stage Meet(Actor mine, Actor theirs)
    {
        var unsettled = Unsettled;
        if (mine.X != theirs.X || mine.X is not null && mine.Bearing != theirs.Bearing)
            unsettled = unsettled.Add(PlaceSubject(mine.Role.Name));
        if (mine.Outfit != theirs.Outfit)
            unsettled = unsettled.Add(OutfitSubject(mine.Role.Name));

        var actor = mine with
        {
            Mood = mine.Mood == theirs.Mood ? mine.Mood : Actor.Calm,
            Stance = mine.Stance == theirs.Stance ? mine.Stance : Actor.AtEase,
            FacesRight = mine.FacesRight == theirs.FacesRight ? mine.FacesRight : null,
            NewOutfitSource = mine.NewOutfitSource ?? theirs.NewOutfitSource,
        };
        return With(actor) with { Unsettled = unsettled };
    }
}
