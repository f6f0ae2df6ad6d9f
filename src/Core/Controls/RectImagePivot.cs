using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Casawright.UI;

/// <summary>Sets a rectangle's pivot to the pivot of its image's sprite. Not used by the game.</summary>
public class RectImagePivot : Component
{
    public RectTransform rectTransform = null!;
    public Image image = null!;

    public void ApplyPivot()
    {
        if (image.Sprite is { } sprite)
            rectTransform.Pivot = sprite.Pivot * sprite.Size / rectTransform.SizeDelta;
    }

    protected override void OnCreated() => ApplyPivot();
}
