using Engine;
using Engine.Interface;
using Quenlith.Kit;
using Quenlith.Story;

namespace Quenlith.Tutorial;

/// <summary>Points at the play button of a story's start popup.</summary>
public sealed class StartStoryTutorial : UiTutorial
{
    protected override Component? InitializeTutorialTarget() => Sender!.Find<StartStoryPopup>()?.PlayButton;

    protected override IEnumerable<RectTransform> HighlightObjects() => [Target!.Rect()];
}
