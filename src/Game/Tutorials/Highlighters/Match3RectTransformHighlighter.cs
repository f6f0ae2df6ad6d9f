using Engine;
using Engine.Drawing;
using Quenlith.Match3;

namespace Quenlith.Tutorial;

/// <summary>Rectangles of the level screen.</summary>
public sealed class Match3RectTransformHighlighter : BaseRectTransformHighlighter
{
    protected override Canvas? GetCanvas() => Scenes.FindFirst<Match3GameScreen>()?.Get<Canvas>();
}
