using Engine;
using Engine.Drawing;
using Engine.Platform;
using Engine.Touch;

namespace Quenlith;

/// <summary>Saves what one camera and the interface show as a PNG in the user's folder, on request or when the space key goes down.</summary>
public sealed class Screenshot : Component
{
    /// <summary>When null, the camera of the stories.</summary>
    public Camera? currentCamera;

    public RenderTexture renderTexture = new(Screen.Width, Screen.Height);
    public string defaultScreenshotName = "test_screenshot";
    public string screenshotFolderPath = "/screenshots/";

    /// <summary>The path of the latest screenshot.</summary>
    public string ScreenShotPath { get; private set; } = "";

    /// <summary>Takes the picture at the end of this frame, replacing a file of that name. No extension is added.</summary>
    public void TakeScreenShot(string filename, Action? callback)
    {
        if (!currentCamera.IsAlive())
            currentCamera = GameManager.InstanceIfExist?.GameCameraController.GameCamera;
        ScreenShotPath = Application.UserFolder + screenshotFolderPath + filename;
        StartRoutine(Capture(ScreenShotPath, callback));
    }

    /// <summary>Makes the render texture the camera's target and draws. Returns the target that the camera had.</summary>
    public RenderTexture? Render(Camera camera)
    {
        var formerTarget = camera.target;
        camera.target = renderTexture;
        camera.Render();
        return formerTarget;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (Keys.WentDown(Key.Space))
            TakeScreenShot(defaultScreenshotName, null);
    }

    protected override void OnDestroyed() => renderTexture.Destroy();

    IEnumerator<Wait> Capture(string path, Action? finishCallback)
    {
        yield return Wait.ForFrameEnd;
        if (currentCamera.IsAlive())
            RenderWithBackgrounds(currentCamera);
        if (UiManager.InstanceIfExist is { } ui)
            RenderAndRestore(ui.UiCamera);

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, renderTexture.Read().ToOpaquePng());
        finishCallback?.Invoke();
    }

    /// <summary>Backgrounds come from earlier cameras, which draw into the same picture or into a texture that this one shows.</summary>
    void RenderWithBackgrounds(Camera camera)
    {
        foreach (var earlier in Cameras.All.Where(other => other.order < camera.order).ToList())
            if (earlier.target == camera.target)
                RenderAndRestore(earlier);
            else
                earlier.Render();

        RenderAndRestore(camera);
    }

    void RenderAndRestore(Camera camera) => camera.target = Render(camera);
}
