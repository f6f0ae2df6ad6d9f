using Engine;
using Engine.Drawing;

namespace Modules.Story;

/// <summary>Makes the image beside it show what the story's cameras draw.</summary>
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
