using System.Numerics;
using Modules.Story;

namespace Screenplay;

/// <summary>Makes the records of the people in a state: where they stand and walk, whom they face and what they play.</summary>
static class PeopleStaging
{
    const float MixSeconds = 0.35f;

    /// <summary>
    /// Whoever sits is drawn in front, since laps and skirts reach towards the viewer; then come the speaker, the others, and whoever walks.
    /// </summary>
    const float DepthStep = 1;

    internal static SceneCharacterData Declare(Role role, bool isHeroine) =>
        new() { name = role.Name, guid = StableNames.GuidOf(role.Name), gender = role.Gender, isMainCharacter = isHeroine };

    internal static StoryObjectAnimationSetData Playing(params string[] animations) =>
        new() { Animations = [.. animations.Select(name => new StoryObjectAnimationData(name) { mixDuration = MixSeconds })] };

    /// <summary>The person at rest at a place.</summary>
    internal static StateCharacterData Standing(Stage stage, Actor actor, float x, bool isSpeaker) => new()
    {
        guid = StableNames.GuidOf(actor.Role.Name),
        position = new Vector3(x, Lens.Floor + actor.Bearing.Raised, DepthOf(actor, isSpeaker)),
        scale = new Vector3(actor.Bearing.Scale, actor.Bearing.Scale, 1),
        rotation = actor.Bearing.Tilt,
        backgroundObject = actor.Bearing.IsBlurred,
        leftOriented = actor.FacesRight ?? FacesRight(stage, actor, x),
        animationData = Playing(IdleOf(actor)),
        bodyPreset = actor.Role.Name,
        clothPreset = actor.Outfit,
        overrideCloth = actor.NewOutfitSource is not null,
        overrideClothType = actor.NewOutfitSource ?? CharacterSkinSetType.State,
    };

    internal static StateCharacterData Walking(Stage stage, Actor actor, Walk walk)
    {
        var record = Standing(stage, actor, walk.To, isSpeaker: false);
        record.position.Z = DepthStep;
        record.time = walk.Seconds;
        record.curveType = walk.Ease;
        record.moveWithFlip = !walk.IsBackwards;
        record.movingAnimation = $"Walk/{actor.Mood}";
        record.afterMovingAnimation = IdleOf(actor);
        return record;
    }

    /// <summary>She says her line once and keeps its gesture until the reader goes on.</summary>
    internal static StoryObjectAnimationSetData Speaking(Actor actor, Speech speech)
    {
        var gesture = speech.Gesture ?? actor.Stance;
        var silent = CharacterPoses.Idle(actor.Mood, gesture, talks: false);
        return speech.IsAloud ? Playing(CharacterPoses.Idle(actor.Mood, gesture, talks: true), silent) : Playing(silent);
    }

    /// <summary>The animations of a direction, after which she is as before.</summary>
    internal static StoryObjectAnimationSetData Acting(Actor actor, StoryObjectAnimationSetData set) =>
        new() { Animations = [.. set.Animations, .. Playing(IdleOf(actor)).Animations] };

    static float DepthOf(Actor actor, bool isSpeaker) =>
        (actor.Stance == CharacterPoses.Seated ? -2 * DepthStep : 0) - (isSpeaker ? DepthStep : 0);

    static string IdleOf(Actor actor) => CharacterPoses.Idle(actor.Mood, actor.Stance, talks: false);

    /// <summary>Towards the speaker, else towards the others, else towards the middle of the stage.</summary>
    static bool FacesRight(Stage stage, Actor actor, float x)
    {
        var others = stage.Actors.Values.Where(other => other.Role != actor.Role && other.X is not null).ToList();
        var speaker = others.Find(other => other.Role.Name == stage.Speaker);
        return (speaker?.X ?? others.Average(other => other.X) ?? 0) > x;
    }
}
