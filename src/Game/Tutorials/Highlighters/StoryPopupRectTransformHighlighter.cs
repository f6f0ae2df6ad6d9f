using Engine;
using Engine.Drawing;
using Quenlith.Story;

namespace Quenlith.Tutorial;

/// <summary>Rectangles of a story's start popup.</summary>
public sealed class StoryPopupRectTransformHighlighter : BaseRectTransformHighlighter
{
    protected override Canvas? GetCanvas() => Scenes.FindFirst<StartStoryPopup>()?.Get<Canvas>();
}
