using static Quenlith.Match3.SequenceState;
using static Quenlith.ScenesNames.UiPopups;

namespace Quenlith.Match3;

/// <summary>The one chain that follows every win: a short cheer, and then the star.</summary>
static class WinSequenceTemplate
{
    internal static void Fill(WinSequence manager)
    {
        manager.sequenceInfos =
        [
            new(int.MaxValue,
            [
                new(AllTargetsDone, canBeSkipped: true, delayToSkip: 0.4f, Win, Win, isClosingAfterTime: true, secondsToWait: 1.3f),
                new(Win, canBeSkipped: true, delayToSkip: 0, None, None, isNeedToHideScreens: true),
            ]),
        ];
        manager.statesPopupDictionary = new()
        {
            [AllTargetsDone] = new(Match3GoalsCompletePopupScene, SceneShowType.Single),
            [Win] = new(ScenesNames.UiPopups.Match3WinPopup, SceneShowType.Additive),
        };
    }
}
