using Engine;
using Engine.Animation;
using Engine.Formats;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Spills paint of the jar's own colour at the event "splash" of a box part's skeleton.</summary>
sealed class PaintJarSplash : Component
{
    const string EventName = "splash";

    SkeletonAnimator Animator => Get<SkeletonAnimator>();

    protected override void OnCreated() => Animator.EventRaised += Splash;

    void Splash(Track track, SkeletonEventRecord raised)
    {
        if (raised.name != EventName)
            return;

        foreach (var color in Looks.Colors)
            if (ColorModule.GetColorString(color) == Animator.Skeleton.Skin?.Name)
                Visuals.Library.Play(ColoredFxType.PaintBoxSplash, color, null, Transform.Position);
    }
}
