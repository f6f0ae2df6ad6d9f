using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>The phone's camera: photographs the stage, with a flash.</summary>
public class CameraModule : Component
{
    const float FlashDelay = 0.3f;
    const float FlashSeconds = 0.1f;

    /// <summary>Draws into a texture of its own, and only when a photo is taken.</summary>
    public Camera photoCamera = null!;

    public Image flashImage = null!;

    public Camera PhotoCamera => photoCamera;

    /// <summary>Renders the camera into a new texture, which the caller must destroy.</summary>
    public static Texture GetTexture2D(Camera camera)
    {
        camera.Render();
        return new Texture(camera.target!.Read());
    }

    public void SetVisible(bool isVisible)
    {
        photoCamera.Enabled = isVisible;
        Owner.SetActive(isVisible);
    }

    public void SetData(PhoneCameraData data)
    {
        photoCamera.size = data.fieldOfView;
        photoCamera.Transform.LocalPosition = data.cameraPosition;
    }

    /// <param name="withDynamic">Whether the photo is delivered only after the flash.</param>
    public void MakePhoto(Action<Texture> finish, bool withDynamic)
    {
        var photo = GetTexture2D(photoCamera);
        photoCamera.Enabled = false;
        if (withDynamic)
            flashImage.FadeTo(1, FlashSeconds).Delayed(FlashDelay).Looped(2, LoopKind.Yoyo).WithId(StoryTweens.Id).WhenDone(() => finish(photo));
        else
            finish(photo);
    }

    protected override void OnEnabled() => photoCamera.Enabled = false;

    protected override void OnDestroyed() => photoCamera.target.Destroy();
}
