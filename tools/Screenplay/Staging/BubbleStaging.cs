using System.Numerics;
using Engine.Drawing;
using Modules.Story;

namespace Screenplay;

/// <summary>Puts a bubble below the faces, with its tail towards the speaker.</summary>
static class BubbleStaging
{
    /// <summary>The distance from the centre of a standard bubble to the answers below it.</summary>
    const float GapBelow = 165;

    /// <summary>A speaker nearer than this to the screen's middle gets the tail in the middle.</summary>
    const float MiddleWidth = 110;

    static readonly Vector2 usualPosition = new(0, -430);

    /// <param name="speakerOnScreen">How far right of the screen's middle the speaker is seen; null for somebody unseen.</param>
    internal static BubbleData Make(Speech speech, float? speakerOnScreen, bool isHeroine, bool waitsForMotion) => new()
    {
        replicaType = speech.Kind,
        tailAnchorType = speech.Tail ?? TailOf(speech.Kind, speakerOnScreen, isHeroine),
        anchorPosition = speech.Position ?? (speech.Kind == ReplicaType.Phone ? Vector2.Zero : usualPosition),
        bubbleAppearType = speech.Appearance ?? (waitsForMotion ? BubbleAppearType.Standart : BubbleAppearType.OnRun),
        bubbleDisappearType = speech.Seconds is null ? BubbleDisappearType.Standart : BubbleDisappearType.Skippable,
    };

    internal static void MakeRoomForAnswers(BubbleData bubble)
    {
        if (bubble.anchorPosition == usualPosition)
            bubble.anchorPosition.Y = StoryLayout.AnswersBottom + bubble.Answers.Count * StoryLayout.AnswerHeight + GapBelow;
    }

    static BubbleTailAnchorType TailOf(ReplicaType kind, float? x, bool isHeroine) => (kind, x) switch
    {
        (ReplicaType.Phone, _) => isHeroine ? BubbleTailAnchorType.BottomRight : BubbleTailAnchorType.BottomLeft,
        (_, null or < -Screen.Width / 2f or > Screen.Width / 2f) => BubbleTailAnchorType.Center,
        (_, < -MiddleWidth) => BubbleTailAnchorType.TopLeft,
        (_, > MiddleWidth) => BubbleTailAnchorType.TopRight,
        _ => BubbleTailAnchorType.TopCenter,
    };
}
