using Engine.Tweens;

namespace Modules.Story;

/// <summary>Creates and kills the tweens that carry the story's tween id.</summary>
public static class StoryTweens
{
    /// <summary>The id by which all of a story's motion is killed when it closes.</summary>
    public const string Id = "GameplayObjectId";

    public static Sequence NewSequence() => new Sequence().WithId(Id);

    public static void KillAll() => Tween.KillById(Id);
}
