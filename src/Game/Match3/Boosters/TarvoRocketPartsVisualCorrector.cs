using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Draws flying rockets above everything on the board.</summary>
public sealed class TarvoRocketPartsVisualCorrector : IRocketPartsVisualCorrector
{
    public void EditSpriteSortingSettings(SpriteRenderer sprite)
    {
        sprite.SortingLayerName = TarvoSortingLayerNames.BoardMaskUpper;
        sprite.SortingOrder = ScreenOrder.FlyingRocket;
    }
}
