using Engine;
using Engine.Drawing;

namespace Quenlith.Tutorial;

/// <summary>Rectangles of the menu. Not used by the game.</summary>
public sealed class MenuRectTransformHighlighter : BaseRectTransformHighlighter
{
    protected override Canvas? GetCanvas() => Scenes.FindFirst<MenuScreen>()?.Get<Canvas>();
}
