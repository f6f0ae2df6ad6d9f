using Engine.Drawing;

namespace Modules.Match3;

/// <summary>Decides where the flying halves of a rocket are drawn.</summary>
public interface IRocketPartsVisualCorrector
{
    void EditSpriteSortingSettings(SpriteRenderer sprite);
}
