using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>Makes the image on the same object show the story cameras' output.</summary>
[Requires(typeof(Image))]
public class GameScreenImage : Component
{
    protected override void OnStarted()
    {
        if (Material.Globals.GetTexture(CameraController.GameScreen) is not { } picture)
            return;

        Get<Image>().Sprite = new Sprite(picture);
        Get<Image>().Color = Color.White;
    }
}
