using Engine.Drawing;

namespace Modules.Match3;

/// <summary>Draws the halves of a rocket high on the default layer. Not used by the game.</summary>
public sealed class RocketPartsVisualCorrector : IRocketPartsVisualCorrector
{
    const int Order = 100;

    public void EditSpriteSortingSettings(SpriteRenderer sprite) => Visuals.Library.Sort(sprite, SortingLayerNames.Default, Order);
}
