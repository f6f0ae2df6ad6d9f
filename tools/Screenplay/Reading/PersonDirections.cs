using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>Reads what a person does: "Marco enters right", "Mara is sad", "Mara wears ball".</summary>
sealed class PersonDirections(StoryDraft draft)
{
    /// <summary>From the middle of the stage to beyond the edge of any shot.</summary>
    const float Wings = 900;

    const float ShortestEntrance = 660;

    static readonly Dictionary<string, float> marks = new()
    {
        ["far-left"] = -380,
        ["left"] = -270,
        ["centre"] = 0,
        ["center"] = 0,
        ["right"] = 270,
        ["far-right"] = 380,
    };

    static readonly string[] verbs =
        ["stands", "enters", "walks", "leaves", "vanishes", "faces", "is", "wears", "plays", "reacts", "confirms", "named"];

    internal void Read(Role role, string text)
    {
        var words = new Words(text.Replace(',', ' '));
        var verb = words.TakeOneOf("action", verbs);
        var actor = draft.Stage.ActorOf(role);
        actor = verb switch
        {
            "stands" => actor with { X = TakeMark(words), FacesRight = null, Bearing = TakeBearing(words) },
            "enters" => Enter(actor, words),
            "walks" => Walk(actor, PlaceOf(actor), TakeMark(words), words),
            "leaves" => Leave(actor, words),
            "vanishes" => actor with { X = null },
            "faces" => actor with { FacesRight = words.Accept("others") ? null : TakeIsRight(words) },
            "is" => Pose(actor, words),
            "wears" => Dress(actor, words),
            "plays" => Play(actor, words),
            "reacts" => React(actor, words),
            "confirms" => Confirm(actor, words),
            _ => actor with { ShownName = words.TakeRest() },
        };
        words.End();

        var stage = draft.Stage.With(actor);
        draft.Stage = verb switch
        {
            "stands" or "enters" or "vanishes" => stage.Settle(Stage.PlaceSubject(role.Name)),
            "wears" => stage.Settle(Stage.OutfitSubject(role.Name)),
            _ => stage,
        };
    }

    Actor Enter(Actor actor, Words words)
    {
        var mark = TakeMark(words);
        var isFromRight = words.Accept("from") ? TakeIsRight(words) : mark >= 0;
        draft.Cues.NeedsSetUp = true;
        return Walk(actor, WingsNear(mark, isFromRight), mark, words);
    }

    Actor Leave(Actor actor, Words words)
    {
        var from = PlaceOf(actor);
        var isToRight = words.Next is "left" or "right" ? TakeIsRight(words) : from >= 0;
        return Walk(actor, from, WingsNear(from, isToRight), words) with { X = null };
    }

    Actor Walk(Actor actor, float from, float to, Words words)
    {
        const float UnitsPerSecond = 520;
        var seconds = words.Accept("in") ? words.TakeAmount() : MathF.Round(Math.Abs(to - from) / UnitsPerSecond, 2);
        if (!draft.Cues.Walks.TryAdd(actor.Role.Name, new Walk(from, to, seconds, words.Accept<Ease>() ?? Ease.Linear, words.Accept("backwards"))))
            throw new ScreenplayException($"{actor.Role.Name} is walking already; put a line or '[pause]' between two walks");
        return actor with { X = to, FacesRight = null };
    }

    static Actor Pose(Actor actor, Words words)
    {
        do
            actor = words.AcceptOneOf(CharacterPoses.Gestures) is { } gesture
                ? actor with { Stance = gesture }
                : actor with { Mood = words.TakeOneOf("mood", CharacterPoses.Moods) };
        while (!words.IsEmpty);
        return actor;
    }

    static Actor Dress(Actor actor, Words words)
    {
        if (words.Accept("chosen"))
            return actor with { NewOutfitSource = CharacterSkinSetType.Wardrobe };

        var outfit = words.TakeOneOf("outfit", actor.Role.Outfits.Select(preset => preset.Split('/')[^1]));
        return actor with { Outfit = $"{actor.Role.Name}/{outfit}", NewOutfitSource = CharacterSkinSetType.State };
    }

    Actor Play(Actor actor, Words words)
    {
        draft.Cues.Plays[actor.Role.Name] = ObjectDirections.TakeAnimations(words, actor.Role.Animations);
        return actor;
    }

    Actor React(Actor actor, Words words)
    {
        draft.Cues.Wardrobe.Reactions = TakeAnimationNames(actor, words);
        return actor;
    }

    Actor Confirm(Actor actor, Words words)
    {
        draft.Cues.Wardrobe.Confirmations = TakeAnimationNames(actor, words);
        return actor;
    }

    static List<string> TakeAnimationNames(Actor actor, Words words) =>
        ObjectDirections.TakeAnimations(words, actor.Role.Animations).Animations.ConvertAll(step => step.name!);

    static Bearing TakeBearing(Words words) => new(
        Raised: words.Accept("raised") ? words.TakeNumber() : 0,
        Scale: words.Accept("scale") ? words.TakeAmount() : 1,
        Tilt: words.Accept("turned") ? words.TakeNumber() : 0,
        IsBlurred: words.Accept("blurred"));

    /// <summary>Further out for somebody who stands far from the middle, where the camera follows her.</summary>
    static float WingsNear(float x, bool isRight) => isRight ? Math.Max(x + ShortestEntrance, Wings) : Math.Min(x - ShortestEntrance, -Wings);

    static float PlaceOf(Actor actor) => actor.X ?? throw new ScreenplayException($"{actor.Role.Name} is not on the stage");

    static float TakeMark(Words words) => words.HasNumber ? words.TakeNumber() : marks[words.TakeOneOf("position", marks.Keys)];

    static bool TakeIsRight(Words words) => words.TakeOneOf("side", ["left", "right"]) == "right";
}
