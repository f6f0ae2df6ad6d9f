using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Interface;
using Quenlith.Kit;

namespace Quenlith.Tutorial;

/// <summary>Builds the pointers: as templates for the tutorials, and in place for a screen that keeps one of its own.</summary>
public static class Pointers
{
    const string Folder = "Pointers/";
    const string FingerSprite = "Interface/finger";
    const float RingDiameter = 214;
    const float RingWidth = 22;
    const float Pause = 0.3f;
    const float TapHold = 0.35f;
    const float DotPeriod = 1.4f;

    public static TutorialNotifier TapFinger => Load(nameof(TapFinger));

    public static TutorialNotifier HoldFinger => Load(nameof(HoldFinger));

    public static TutorialNotifier SwipeFinger => Load(nameof(SwipeFinger));

    public static TutorialNotifier Arrow => Load(nameof(Arrow));

    /// <summary>Unseen until it has been initialised for a second.</summary>
    public static TutorialDot AddContinueDot(this Component parent)
    {
        var dot = parent.AddGroup("continueDot").Owner.Add<TutorialDot>();
        dot.image = dot.AddPicture("Interface/pointerDot");
        dot.image.Alpha = 0;
        var growth = AnimationCurve.Smooth((0, 0.7f), (DotPeriod / 2, 1), (DotPeriod, 0.7f));
        dot.dotAnimation = dot.image.Owner.Add<ClipPlayer>();
        dot.dotAnimation.isUnscaled = true;
        dot.dotAnimation.clip = new AnimationClip("ContinueDot", DotPeriod, loops: true)
            .Add("", "color.a", AnimationCurve.Smooth((0, 0), (DotPeriod * 0.2f, 1), (DotPeriod * 0.8f, 1), (DotPeriod, 0)))
            .Add("", "scale.x", growth)
            .Add("", "scale.y", growth);
        return dot;
    }

    /// <summary>The bounds of a finger whose tip is at that point.</summary>
    public static Rect FingerRoom(Vector3 tip) => Rect.FromSize(tip.X - 60, tip.Y - 200, 200, 230);

    [ResourceRegistration]
    internal static void Register()
    {
        Register(nameof(TapFinger), AddFinger<UiTutorialFinger>);
        Register(nameof(SwipeFinger), AddFinger<SwipeTutorialFinger>);
        Register(nameof(HoldFinger), AddHoldFinger);
        Register(nameof(Arrow), AddArrow);
    }

    static TutorialNotifier Load(string name) => Resources.Load<TutorialNotifier>(Folder + name)!;

    static void Register(string name, Func<RectTransform, TutorialNotifier> add) => Resources.Register(Folder + name, () =>
    {
        var root = new SceneObject(name);
        root.AddLiftingCanvas(ScreenOrder.TutorialPointer);
        return add(root.Get<RectTransform>()).IgnoringLayout().Owner;
    });

    static T AddFinger<T>(RectTransform root) where T : TutorialNotifier, new()
    {
        var finger = root.Owner.Add<T>();
        finger.activityInterval = Pause;
        finger.holdInterval = TapHold;
        finger.image = root.AddPicture(FingerSprite);
        finger.image.Alpha = 0;
        return finger;
    }

    static UiTutorialHoldFinger AddHoldFinger(RectTransform root)
    {
        var ring = root.AddGroup("ring").Sized(RingDiameter, RingDiameter).Add<RingGraphic>();
        ring.catchesTouches = false;
        ring.hole = ring.AddGroup("hole");
        var finger = AddFinger<UiTutorialHoldFinger>(root);
        finger.outerCircle = ring;
        finger.innerCircle = ring.hole;
        finger.circleLength = 2 * RingWidth;
        return finger;
    }

    static TutorialArrow AddArrow(RectTransform root)
    {
        var arrow = root.Owner.Add<TutorialArrow>();
        arrow.image = root.AddPicture("Interface/pointerArrow");
        root.Size = arrow.image.RectTransform.Size;
        return arrow;
    }
}
