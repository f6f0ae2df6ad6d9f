using static Quenlith.Match3.SequenceState;
using static Quenlith.ScenesNames.UiPopups;

namespace Quenlith.Match3;

/// <summary>The one chain that follows every win: a short cheer, the moves that are left as boosters, and then the star.</summary>
static class WinSequenceTemplate
{
    internal static void Fill(WinSequence manager)
    {
        manager.sequenceInfos =
        [
            new(int.MaxValue,
            [
                new(AllTargetsDone, canBeSkipped: true, delayToSkip: 0.4f, Explosion, Explosion, isClosingAfterTime: true, secondsToWait: 1.2f),
                new(Explosion, canBeSkipped: true, delayToSkip: 0.6f, Win, Win),
                new(Win, canBeSkipped: true, delayToSkip: 0, None, None, isNeedToHideScreens: true),
            ]),
        ];
        manager.statesPopupDictionary = new()
        {
            [AllTargetsDone] = new(Match3GoalsCompletePopupScene, SceneShowType.Single),
            [Explosion] = new(ScenesNames.UiPopups.Match3SkipPopup, SceneShowType.Additive),
            [Win] = new(ScenesNames.UiPopups.Match3WinPopup, SceneShowType.Additive),
        };
    }
}
