using Engine;
using Engine.Interface;

namespace Quenlith.Tutorial;

/// <summary>Points at the story that the menu offers first.</summary>
public sealed class MenuScreenTutorial : UiTutorial
{
    UiStoryCell? MainCell => Sender!.Find<MenuScreen>()?.MainCell;

    protected override Component? InitializeTutorialTarget() => MainCell?.PlayButton;

    protected override IEnumerable<RectTransform> HighlightObjects() => [MainCell!.CachedRectTransform];
}
