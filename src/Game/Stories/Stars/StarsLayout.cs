/*
 * Assembles the counter in code, along with the two star templates it clones for its flights.
 * AddStarsCounter loads the templates by path, and the builders marked with the same paths create
 * them. The timing of the won star is split between its clip, built here, and the tweens that
 * StarFlyAnimation starts from the clip's first event.
 */
using Engine;
using Engine.Animation;
using Engine.Interface;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Builds the stars counter and the stars that fly out of it and into it.</summary>
static class StarsLayout
{
    const string PaidStarPath = "StoryWidgets/PaidStar";
    const string WonStarPath = "StoryWidgets/WonStar";
    const float IconSize = 124;

    static AnimationCurve EaseInOut => AnimationCurve.Smooth((0, 0), (1, 1));

    /// <summary>
    /// Slope 0 at the start and 2 at the end make this t squared: half the time covers a quarter of
    /// the way.
    /// </summary>
    static AnimationCurve EaseIn => new(new Keyframe(0, 0, 0, 0), new Keyframe(1, 1, 2, 2));

    /// <summary>
    /// The mirror of EaseIn: half the time covers three quarters of the way.
    /// </summary>
    static AnimationCurve EaseOut => new(new Keyframe(0, 0, 2, 2), new Keyframe(1, 1, 0, 0));

    /// <summary>A counter of 190 x 92 that explains stars when it is pressed.</summary>
    internal static StarsCounter AddStarsCounter(this Component parent)
    {
        var plate = parent.AddRaised("Interface/counter", 190, 92).CatchingTouches();
        plate.Owner.Name = "stars";
        var counter = plate.Add<StarsCounter>();
        counter.counterTextMesh = plate.AddText("", TextSize.Large).ShrinkToFit(TextSize.Small).Sized(110, 70).At(32, 1);
        counter.starTransform = plate.AddPicture("Interface/star").Sized(IconSize, IconSize).Anchored(Anchor.Left).At(54, 4).Transform;
        counter.counterButton = plate.Add<Button>();
        counter.starCounterButtonSfxPath = Sounds.Click;
        counter.starFlyTemplate = Resources.Load<StarFly>(PaidStarPath)!;
        counter.starFlyAnimation = Resources.Load<StarFlyAnimation>(WonStarPath)!;
        return counter;
    }

    [ResourceBuilder(PaidStarPath)]
    internal static SceneObject BuildPaidStar()
    {
        var star = new SceneObject("paidStar").Add<RectTransform>().Add<StarFly>();
        star.image = star.AddPicture("Interface/star").Sized(IconSize, IconSize);
        star.moveDuration = 0.5f;
        // Different easing on each axis bends the path: at half time the star has gone 75% of the
        // way across but only 25% of the way up or down.
        star.moveXAnimationCurve = EaseOut;
        star.moveYAnimationCurve = EaseIn;
        star.scaleAnimationCurve = EaseInOut;
        star.targetScaleCurve = EaseOut;
        return star.Owner;
    }

    [ResourceBuilder(WonStarPath)]
    internal static SceneObject BuildWonStar()
    {
        const float TakeOff = 0.55f;
        const float Landing = 1.1f;
        const float BigStarSize = 280;
        // 124 / 280, about 0.44, shrinks the big star to the size of the counter's icon as it
        // lands.
        const float LandingScale = IconSize / BigStarSize;

        var star = new SceneObject("wonStar").Add<RectTransform>().Add<StarFlyAnimation>();
        // The clip finds this group by the name "body", so the two must match. It animates the
        // group while StarFlyAnimation moves the root, which keeps the two motions apart.
        var body = star.AddGroup("body");
        var halo = body.AddPicture("Shop/rays").Sized(2 * BigStarSize, 2 * BigStarSize);
        halo.Glow = 0.8f;
        star.trailObject = halo.Owner;
        // Stays hidden until OnChangeTransform turns it on at take-off.
        star.trailObject.SetActive(false);
        body.AddPicture("Level/bigStar").Sized(BigStarSize, BigStarSize);

        var scale = AnimationCurve.Smooth((0, 0), (0.3f, 1.15f), (TakeOff, 1), (Landing, LandingScale));
        star.flyAnimation = star.Add<ClipPlayer>();
        // Matches the unscaled tweens of StarFlyAnimation, so that clip and flight stay in step
        // when game time is slowed or stopped.
        star.flyAnimation.isUnscaled = true;
        // OnChangeTransform takes the clip's remaining time as the flight time, 1.1 - 0.55 = 0.55
        // seconds, so the root arrives just as the body's own height returns to 0.
        star.flyAnimation.clip = new AnimationClip("rise")
            .Add("body", "scale.x", scale)
            .Add("body", "scale.y", scale)
            .Add("body", "rotation", AnimationCurve.Smooth((0, 40), (TakeOff, 0), (Landing, 360)))
            .Add("body", "anchoredPosition.y", AnimationCurve.Smooth((0, 0), (0.4f, 420), (TakeOff, 400), (Landing, 0)))
            .Call(TakeOff, nameof(StarFlyAnimation.OnChangeTransform))
            .Call(Landing, nameof(StarFlyAnimation.OnComplete));
        star.xMoveCurve = EaseIn;
        star.yMoveCurve = EaseInOut;
        // Rises to 1 at half time and falls back, so the counter is largest 0.05 seconds into its
        // swell of 0.1.
        star.scaleCurve = AnimationCurve.Smooth((0, 0), (0.5f, 1), (1, 0));
        return star.Owner;
    }
}
