using System.Numerics;
using Engine;
using Quenlith.Kit;
using Quenlith.Match3;

namespace Quenlith.Tutorial;

/// <summary>Teaches a given move with a narrow hint that stands beside the zone's centre.</summary>
public abstract class NarrowHintTutorial : ExactMatchTutorial
{
    /// <summary>The hint's maximum width, as a fraction of half the screen's.</summary>
    public float maxLengthPercent = 0.7f;

    /// <summary>From the zone's centre to that of a hint of this size.</summary>
    protected abstract Vector2 OffsetFor(Vector2 hintSize);

    protected override void FitTutorialHint(TutorialHint hint, Rect patternRect)
    {
        hint.SetWidth(MathF.Min(hint.RootRectTransform.Size.X, Match3Screen.Rect().Size.X * maxLengthPercent / 2));
        hint.SetPosition(new Vector3(patternRect.Center, 0));
        hint.SetLocalShift(new Vector3(OffsetFor(hint.RootRectTransform.Size), 0) + constOffset);
    }
}
