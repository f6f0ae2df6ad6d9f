using Engine;
using Engine.Drawing;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>
/// The two perspective cameras of a story, which draw into one texture: first the background, which is blurred by the depth of
/// field, then all else.
/// </summary>
public class CameraController : Component
{
    /// <summary>The global texture that holds the story's picture.</summary>
    public const string GameScreen = "_GameScreen";

    public Camera gameCamera = null!;
    public Camera backgroundCamera = null!;
    public BackgroundCameraPostprocess backgroundCameraPostprocess = null!;

    RenderTexture? picture;

    public Camera GameCamera => gameCamera;

    public Camera BackgroundCamera => backgroundCamera;

    public float FieldOfView
    {
        get => gameCamera.fieldOfView;
        set
        {
            gameCamera.fieldOfView = value;
            backgroundCamera.fieldOfView = value;
        }
    }

    /// <summary>How strongly the background is blurred; at 0 it costs nothing.</summary>
    public float DepthOfField
    {
        get => backgroundCameraPostprocess.BlurValue;
        set
        {
            backgroundCameraPostprocess.BlurValue = value;
            backgroundCameraPostprocess.Enabled = !Floats.AreNearlyEqual(value, 0);
        }
    }

    /// <summary>Builds the rig below an object. The background camera is a child of the game camera and is deactivated with it.</summary>
    public static CameraController AddRig(SceneObject parent)
    {
        var root = parent.AddChild("storyCameras");
        var game = AddCamera(root, "gameCamera", SpriteObject.defaultLayer, order: -1);
        var background = AddCamera(game.Owner, "backgroundCamera", SpriteObject.backgroundLayer, order: -2);
        background.clearColor = Color.Black;
        var blur = background.Add<BackgroundCameraPostprocess>();
        blur.Enabled = false;
        return root.Add<CameraController>(rig =>
        {
            rig.gameCamera = game;
            rig.backgroundCamera = background;
            rig.backgroundCameraPostprocess = blur;
        });
    }

    public void PlacePerspectiveCamera(StateCameraData data)
    {
        gameCamera.Transform.LocalPosition = data.position;
        FieldOfView = data.fieldOfView;
        DepthOfField = data.depthOfField;
    }

    /// <summary>Does nothing if position and field of view already match, even if the depth of field differs.</summary>
    public void MovePerspectiveCamera(StateCameraData data)
    {
        if (Floats.AreNearlyEqual(gameCamera.Transform.LocalPosition, data.position) && FieldOfView == data.fieldOfView)
            return;

        if (data.time <= 0)
        {
            PlacePerspectiveCamera(data);
            return;
        }

        StoryTweens.NewSequence()
            .Append(gameCamera.Transform.LocalMoveTo(data.position, data.time).Ease(data.curveType))
            .Join(Tween.To(() => FieldOfView, value => FieldOfView = value, data.fieldOfView, data.time).Ease(data.curveType))
            .Join(Tween.To(() => DepthOfField, value => DepthOfField = value, data.depthOfField, data.time).Ease(data.curveType));
    }

    protected override void OnCreated()
    {
        picture = new RenderTexture(Screen.Width, Screen.Height);
        gameCamera.target = picture;
        backgroundCamera.target = picture;
        Material.Globals.Set(GameScreen, picture);
    }

    protected override void OnDestroyed() => picture.Destroy();

    static Camera AddCamera(SceneObject parent, string name, int layer, int order) => parent.AddChild(name).Add<Camera>(camera =>
    {
        camera.isPerspective = true;
        camera.layers = 1u << layer;
        camera.order = order;
    });
}
