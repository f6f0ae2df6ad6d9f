using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith.Match3;

/// <summary>
/// Builds the room behind the board. A camera of its own draws it into a texture, which stays in place behind the board while the
/// board's camera pans, and which the win sequence fades in over the board.
/// </summary>
static class BoardBackground
{
    /// <summary>The render layer of what is drawn into the background.</summary>
    internal const int RoomLayer = 11;

    const int LevelsPerRoom = 10;
    const float FadeInSeconds = 0.4f;

    /// <summary>In the order of the levels. The places of the stories are drawn sharp, so they are blurred here.</summary>
    static readonly (string Picture, bool NeedsBlur)[] rooms =
    [
        ("Backgrounds/levelSewingRoom", false),
        ("Backgrounds/levelBalcony", false),
        ("Backgrounds/levelFabricShop", false),
        ("SpriteObjects/harbour", true),
        ("SpriteObjects/library", true),
        ("SpriteObjects/terrace", true),
        ("SpriteObjects/storeHallDay", true),
        ("SpriteObjects/thimbleLaneSnow", true),
        ("SpriteObjects/ballroom", true),
        ("SpriteObjects/runway", true),
    ];

    static readonly Color plum = new(0.42f, 0.2f, 0.34f);

    internal static void Build(Camera boardCamera)
    {
        var root = new SceneObject("Background");
        var manager = root.Add<Match3BackgroundManager>();
        manager.backgroundCamera = AddRoom(root, boardCamera);
        manager.backgroundCloneAppearDuration = FadeInSeconds;
        manager.renderTextureCamera = manager.backgroundCamera;
        manager.foregroundCanvas = AddCanvas(root, "Foreground", boardCamera, TarvoSortingLayerNames.BoardMaskUpper);

        var canvas = AddCanvas(root, "Backdrop", boardCamera, TarvoSortingLayerNames.Background);
        manager.backgroundImage = canvas.Owner.AddChild("Image").Add<Image>();
        manager.backgroundImage.RectTransform.Stretch();
        manager.backgroundImage.Add<BackgroundImage>();
        canvas.Add<BackgroundFadeManager>().fadeSettings = canvas.AddSpotlight();
    }

    static void ShowRoomOf(int levelNumber, SpriteRenderer room)
    {
        var (picture, needsBlur) = rooms[Math.Max(levelNumber - 1, 0) / LevelsPerRoom % rooms.Length];
        room.Sprite = Sprite.Named(picture);
        if (needsBlur)
            room.Material = new Material("OutOfFocus");
    }

    static Camera AddRoom(SceneObject root, Camera boardCamera)
    {
        var room = root.AddChild("Room").Add<SpriteRenderer>();
        room.Owner.Layer = RoomLayer;
        room.SortingLayerName = TarvoSortingLayerNames.Background;
        ShowRoomOf(StatisticsManager.GetLevelNumber(), room);

        // The room reaches over the top of the screen by as much as it sinks at a win.
        room.Transform.LocalScale = new Vector3(1 + Match3Paralax.Shift / Screen.Height);
        room.Transform.LocalPosition = Vector3.UnitY * Match3Paralax.Shift / 2;
        var paralax = root.Add<Match3Paralax>();
        paralax.backgroundTransform = room.Transform;
        paralax.girlTransform = HeroineLayout.AddTo(root);

        var camera = root.AddChild("RoomCamera").Add<Camera>();
        camera.Transform.LocalPosition = Vector3.UnitZ * boardCamera.Transform.LocalPosition.Z;
        camera.layers = 1u << RoomLayer;
        camera.order = boardCamera.order - 1;
        camera.clearColor = plum;
        return camera;
    }

    static Canvas AddCanvas(SceneObject root, string name, Camera camera, string sortingLayer)
    {
        var canvas = root.AddChild(name).Add<Canvas>();
        canvas.Camera = camera;
        canvas.SortingLayerName = sortingLayer;
        return canvas;
    }
}
