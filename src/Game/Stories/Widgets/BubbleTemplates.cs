using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Builds the bubbles: a look for each kind of line, and the ways in which they come and go.</summary>
public static class BubbleTemplates
{
    public const string Ordinary = "StoryWidgets/Bubble";
    public const string Phone = "StoryWidgets/PhoneBubble";

    const string Body = "body";
    const float NameHeight = 124;

    /// <summary>Lays the middle of the name plate on the bubble's rim.</summary>
    const float NameOnRim = -86;

    static readonly Border margins = new(StoryLayout.BubbleMargin, 70, StoryLayout.BubbleMargin, 70);

    [ResourceBuilder(Ordinary)]
    internal static SceneObject BuildOrdinary() => Build("bubble", Anchor.Center);

    /// <summary>Its body is anchored at the bottom, so that the name plate has room above.</summary>
    [ResourceBuilder(Phone)]
    internal static SceneObject BuildPhone() => Build("phoneBubble", Anchor.Bottom);

    static SceneObject Build(string name, Vector2 bodyAnchor)
    {
        var bubble = new SceneObject(name).Add<RectTransform>().Add<Bubble>();
        bubble.Add<CanvasGroup>().Alpha = 0;
        bubble.animator = bubble.Add<Animator>();
        bubble.animator.machine = BuildMachine();
        bubble.visualSettings = BuildLooks();

        var back = bubble.AddGroup(Body).Stretched().AddFrame("Story/bubbleSpeech", StoryLayout.BubbleWidth, 0)
            .Anchored(bodyAnchor).Pivoted(bodyAnchor);
        back.Add<CanvasGroup>();
        bubble.textSpriteTransform = back.Rect();
        bubble.textSpriteRect = back.Rect();
        bubble.pointSpriteTransform = back.AddPicture("Story/tailSpeech").Rect();
        bubble.textLabel = back.AddText("", StoryLayout.BubbleFontSize).FollowingTextScale();
        bubble.textRewindButton = back.AddGroup("completeText").Stretched().Add<TouchArea>().Add<Button>();
        bubble.textRewindButton.Style = null;

        bubble.nameSpriteTransform = back.AddFrame("Interface/namePlate", 0, NameHeight).Rect();
        bubble.nameLabel = bubble.nameSpriteTransform.AddWhiteText("", TextSize.Caption).Sized(0, NameHeight);
        bubble.nameLabel.Margins = new Border(66, 0, 66, 0);
        bubble.nameLabel.Wraps = false;
        return bubble.Owner;
    }

    /// <summary>The label takes the reader's text size; its widget lays itself out around it.</summary>
    internal static Label FollowingTextScale(this Label label)
    {
        var scale = label.Add<TextScaleController>();
        scale.text = label;
        scale.resizeRect = false;
        return label;
    }

    static List<BubbleVisualSettings> BuildLooks() =>
    [
        Look(ReplicaType.None, "Interface/bubble"),
        Look(ReplicaType.Direct, "Story/bubbleSpeech"),
        Look(ReplicaType.Dream, "Story/bubbleThought", "Story/nameThought", "Story/tailThought"),
        Look(ReplicaType.Back, "Story/bubbleNarration", narrowest: 640),
        Look(ReplicaType.Choice, "Story/bubblePrompt"),
        Look(ReplicaType.Unique, "Story/bubbleExclaim", narrowest: 560),
        new()
        {
            ReplicaType = ReplicaType.Phone,
            BubbleImageMinWidth = 380,
            BubbleImageMaxWidth = StoryLayout.PhoneBubbleWidth,
            BubbleImageMinHeight = 192,
            TextMargin = margins with { Bottom = 56, Top = 74 },
            BackSprite = Sprite.Named("Story/bubblePhone"),
            BackNameSprite = Sprite.Named("Story/namePhone"),
            PointerSprite = Sprite.Named("Story/tailPhone"),
            PointerOffsetWidth = -62,
            PointerOffsetHeight = 24,
            NameOffset = new Vector2(36, NameOnRim),
        },
    ];

    static BubbleVisualSettings Look(ReplicaType type, string back, string name = "Interface/namePlate", string tail = "Story/tailSpeech",
        float narrowest = StoryLayout.BubbleWidth) => new()
        {
            ReplicaType = type,
            BubbleImageMinWidth = narrowest,
            BubbleImageMaxWidth = StoryLayout.BubbleWidth,
            BubbleImageMinHeight = 196,
            TextMargin = margins,
            BackSprite = Sprite.Named(back),
            BackNameSprite = Sprite.Named(name),
            PointerSprite = Sprite.Named(tail),
            PointerOffsetWidth = 205,
            PointerOffsetHeight = -34,
            NameOffset = new Vector2(50, NameOnRim),
        };

    /// <summary>The kind's trigger makes the bubble ready and "Show" lets it appear, also when both come in one frame.</summary>
    static StateMachine BuildMachine()
    {
        var machine = new StateMachine().State("hidden").State("hide", Fading(1, 0, seconds: 0.12f));
        foreach (var kind in (string[])[Bubble.ScaleTrigger, Bubble.FadeTrigger, Bubble.PhoneTrigger])
            machine.State(kind).AddTransition(StateMachine.Any, kind, on: kind);

        machine.State("fade", Appearing(startScale: 1, tilt: 0, seconds: 0.4f)).AddTransition(Bubble.FadeTrigger, "fade", on: "Show");
        machine.State("pop", Appearing(startScale: 0.6f, tilt: 0, seconds: 0.25f)).AddTransition(Bubble.PhoneTrigger, "pop", on: "Show");
        float[] tilts = [3, -3, -3, 3];
        foreach (var (variant, tilt) in tilts.Index())
            machine.State($"grow{variant}", Appearing(startScale: 0.8f, tilt, seconds: 0.32f))
                .AddTransition(Bubble.ScaleTrigger, $"grow{variant}", on: "Show", number: "Variants", value: variant);
        return machine.AddTransition(StateMachine.Any, "hide", on: "Hide");
    }

    static AnimationClip Fading(float from, float to, float seconds) =>
        new AnimationClip("fade").Add("", "CanvasGroup.Alpha", AnimationCurve.Linear(0, from, seconds, to));

    static AnimationClip Appearing(float startScale, float tilt, float seconds)
    {
        var overshoot = 1 + (1 - startScale) / 10;
        var scale = AnimationCurve.Smooth((0, startScale), (seconds * 0.6f, overshoot), (seconds, 1));
        return Fading(0, 1, startScale < 1 ? seconds / 2 : seconds)
            .Add(Body, "scale.x", scale)
            .Add(Body, "scale.y", scale)
            .Add(Body, "rotation", AnimationCurve.Smooth((0, tilt), (seconds * 0.7f, 0)));
    }
}
