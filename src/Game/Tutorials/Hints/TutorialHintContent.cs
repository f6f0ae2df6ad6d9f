using Engine;
using Engine.Drawing;

namespace Quenlith.Match3;

/// <summary>The row of up to three pictures above a hint's text.</summary>
public sealed class TutorialHintContent : Component
{
    public Image? image1;
    public Image? image2;
    public Image? image3;

    public void Initialize(Sprite? sprite1, Sprite? sprite2, Sprite? sprite3)
    {
        Show(image1, sprite1);
        Show(image2, sprite2);
        Show(image3, sprite3);
    }

    static void Show(Image? image, Sprite? sprite)
    {
        if (sprite is not null)
            image?.Sprite = sprite;
    }
}
