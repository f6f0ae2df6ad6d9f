/*
 * Build sets up the stage, the camera rig, a separate camera for the interface and the popup;
 * OnStarted then joins them to the controller. The controller asks for camera positions through an
 * event, and the popup reports opening and closing through callbacks, both of which end in
 * MoveCamera. OnFrame stands in for the game's clock and returns the figure to idling. The last
 * position asked for is kept, so that reopening the screen goes back to it.
 */
using System.Numerics;
using Engine;
using Engine.Interface;
using Modules.Story;
using Quenlith;
using Quenlith.Customization;
using Quenlith.Kit;
using Quenlith.Story;

namespace Desktop.Gallery;

/// <summary>Owns the customization screen, which the game never opens: gives it a stage, a clock and a camera.</summary>
sealed class CustomizationScene : Component
{
    const int InterfaceCameraOrder = 100;

    public CustomizationPopup popup = null!;
    public CameraController cameras = null!;
    public Button reopenButton = null!;

    readonly CustomizationController controller = new();
    /// <summary>
    /// Null until the controller first asks for a position. Closing the screen leaves it as it is.
    /// </summary>
    StateCameraData? cameraTarget;

    [GallerySubject("Dressing room", "Customization/female")]
    internal static void Build()
    {
        var root = new SceneObject("Dressing room");
        var scene = root.Add<CustomizationScene>();
        StoryTemplates.AddFactories(root);
        StoryStageLayout.AddPicture(root);
        scene.cameras = CameraController.AddRig(root);

        var room = GalleryKit.AddSprite("SpriteObjects/sewingRoom", 0, 900, z: 500);
        room.Transform.LocalScale = new Vector3(2.02f);
        room.Owner.Layer = SpriteObject.backgroundLayer;

        // Without a clear colour and with no layers, this camera adds just its canvases on top of
        // the stage.
        var camera = GalleryKit.AddCamera();
        camera.clearColor = null;
        camera.order = InterfaceCameraOrder;
        camera.layers = 0;
        scene.reopenButton = GalleryKit.AddButton(GalleryKit.AddCanvas(camera), ButtonColor.Raspberry, "Change").Sized(420, 172).At(0, -780);
        scene.popup = CustomizationPopupScene.AddPopup();
        scene.popup.SetUiCamera(camera, "UI", 0);
    }

    /// <summary>
    /// The order matters: the controller needs its cast before the popup gets it, and the camera
    /// handler must be attached before Show, which may already ask for a position.
    /// </summary>
    protected override void OnStarted()
    {
        var cast = new SceneData { Characters = { Declare(Cast.Mara), Declare(Cast.Marco) } };
        controller.Initialize(CustomizationOptions.Build(), cast);
        controller.OnNeedChangeCamera += FollowScreen;
        // Sets the starting position outright, where later changes are moves.
        cameras.PlacePerspectiveCamera(CustomizationSettings.Instance.DefaultSettings);

        reopenButton.Clicked += popup.Show;
        popup.Initialize(controller, new UiControlCallbacksInfo { beforeShowCallback = _ => OnOpening(), afterHideCallback = _ => OnDone() });
        popup.Show();
    }

    protected override void OnFrame(float deltaTime)
    {
        controller.UpdateController(deltaTime);
        // An action that has run out gives way to idling. Idle animations are left out, or a
        // finished one would be started anew from here.
        if (controller.Character?.CharacterSkeletonAnimation.Tracks.Current(0) is { IsComplete: true } track && !IsIdle(track.Name))
            controller.PlayIdle();
    }

    /// <summary>
    /// Stops running moves before the figure goes, so that none is left to work on destroyed
    /// objects.
    /// </summary>
    protected override void OnDisabled()
    {
        StoryTweens.KillAll();
        controller.Character?.Owner.Destroy();
    }

    static SceneCharacterData Declare(Person person) => new() { Name = person.Name, gender = person.Gender };

    static bool IsIdle(string animation) => animation.StartsWith("Idle/", StringComparison.Ordinal);

    void OnOpening()
    {
        reopenButton.Owner.SetActive(false);
        // The first opening has no earlier target and uses the default; later ones return to where
        // the screen last looked.
        MoveCamera(cameraTarget ?? CustomizationSettings.Instance.DefaultSettings);
    }

    /// <summary>
    /// Pulls the camera back without touching cameraTarget, and lets the figure, if there is one,
    /// show its confirmation.
    /// </summary>
    void OnDone()
    {
        reopenButton.Owner.SetActive(true);
        MoveCamera(CustomizationSettings.Instance.DefaultSettings);
        controller.Character?.SetAction("Wardrobe/Confirm");
    }

    /// <summary>The screen asks again at every arrow, which must not restart a move.</summary>
    void FollowScreen(StateCameraData target)
    {
        if (target != cameraTarget)
            MoveCamera(target);
        cameraTarget = target;
    }

    /// <summary>
    /// Ends what is still moving first; two moves at once would both pull at the camera.
    /// </summary>
    void MoveCamera(StateCameraData target)
    {
        StoryTweens.KillAll();
        cameras.MovePerspectiveCamera(target);
    }
}
