using Engine;
using Engine.Animation;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>Gives a scene object the drawn figure of a woman or a man.</summary>
public static class CharacterFigure
{
    /// <summary>From the floor, where the figure's origin is, to the crown of an average person.</summary>
    public const float Height = 1720;

    /// <summary>Seconds in which one pose flows into the next.</summary>
    public const float MixDuration = 0.35f;

    public static string SkeletonPath(CharacterGender gender) => gender == CharacterGender.Female ? "People/woman" : "People/man";

    /// <summary>Reads both skeletons on other threads: they are large, and would stall the first frame of a story.</summary>
    public static void PrepareSkeletons()
    {
        Resources.PrepareInBackground(SkeletonPath(CharacterGender.Female));
        Resources.PrepareInBackground(SkeletonPath(CharacterGender.Male));
    }

    /// <summary>Adds renderer and animator; a <see cref="BaseCharacter"/> on the same object dresses and colours them.</summary>
    public static SkeletonAnimator AddTo(SceneObject owner, CharacterGender gender)
    {
        var renderer = owner.Add<SkeletonRenderer>();
        renderer.Material = new Material("Character");
        renderer.pageNames = ["page1", "page2", "page3", "page4", "page5"];

        var animator = owner.Add<SkeletonAnimator>();
        animator.Data = Resources.Load<SkeletonData>(SkeletonPath(gender));
        animator.startAnimation = CharacterPoses.Default;
        return animator;
    }
}
