using Engine;
using Engine.Drawing;
using Quenlith.Story;

namespace Quenlith.Tutorial;

/// <summary>Rectangles of the story screen.</summary>
public sealed class StoryRectTransformHighlighter : BaseRectTransformHighlighter
{
    protected override Canvas? GetCanvas() => Scenes.FindFirst<StoryGameScreen>()?.Get<Canvas>();
}
