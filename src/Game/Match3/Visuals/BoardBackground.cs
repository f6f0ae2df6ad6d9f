using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3;
using Quenlith.Match3.Fading;

namespace Quenlith.Match3;

/// <summary>
/// Builds the room and the table behind the board. A camera of its own draws them into a texture, which stays in place behind the
/// board while the board's camera pans, and which the win sequence fades in over the board.
/// </summary>
static class BoardBackground
{
    /// <summary>The render layer of what is drawn into the background.</summary>
    internal const int RoomLayer = 11;

    const int LevelsPerRoom = 10;
    const float FadeInSeconds = 0.4f;

    /// <summary>The room is raised, so that its middle is seen above the table and not its ceiling.</summary>
    const float RoomLift = 380;

    /// <summary>In the order of the levels. The places of the stories are drawn sharp, so they are blurred here.</summary>
    static readonly (string Picture, bool NeedsBlur, Color Cloth)[] rooms =
    [
        ("Backgrounds/levelSewingRoom", false, new(0.56f, 0.8f, 0.76f)),
        ("Backgrounds/levelBalcony", false, new(0.98f, 0.7f, 0.56f)),
        ("Backgrounds/levelFabricShop", false, new(0.72f, 0.64f, 0.9f)),
        ("SpriteObjects/harbour", true, new(0.44f, 0.66f, 0.88f)),
        ("SpriteObjects/library", true, new(0.3f, 0.56f, 0.46f)),
        ("SpriteObjects/terrace", true, new(0.42f, 0.44f, 0.76f)),
        ("SpriteObjects/storeHallDay", true, new(0.94f, 0.76f, 0.44f)),
        ("SpriteObjects/thimbleLaneSnow", true, new(0.78f, 0.3f, 0.34f)),
        ("SpriteObjects/ballroom", true, new(0.86f, 0.66f, 0.5f)),
        ("SpriteObjects/runway", true, new(0.26f, 0.54f, 0.66f)),
    ];

    static readonly Color plum = new(0.42f, 0.2f, 0.34f);

    internal static void Build(Camera boardCamera)
    {
        var root = new SceneObject("Background");
        var manager = root.Add<Match3BackgroundManager>();
        manager.backgroundCamera = AddScenery(root, boardCamera);
        manager.backgroundCloneAppearDuration = FadeInSeconds;
        manager.renderTextureCamera = manager.backgroundCamera;
        manager.foregroundCanvas = AddCanvas(root, "Foreground", boardCamera, TarvoSortingLayerNames.BoardMaskUpper);

        var canvas = AddCanvas(root, "Backdrop", boardCamera, TarvoSortingLayerNames.Background);
        manager.backgroundImage = canvas.Owner.AddChild("Image").Add<Image>();
        manager.backgroundImage.RectTransform.Stretch();
        manager.backgroundImage.Add<BackgroundImage>();
        canvas.Add<BackgroundFadeManager>().fadeSettings = canvas.AddSpotlight();
    }

    /// <summary>Adds the room of a level with its table, and returns the table.</summary>
    static Transform AddRoomOf(int levelNumber, SceneObject scenery)
    {
        var (picture, needsBlur, cloth) = rooms[Math.Max(levelNumber - 1, 0) / LevelsPerRoom % rooms.Length];
        var room = scenery.AddChild("Room").Add<SpriteRenderer>();
        room.Owner.Layer = RoomLayer;
        room.SortingLayerName = TarvoSortingLayerNames.Background;
        room.Transform.LocalPosition = Vector3.UnitY * RoomLift;
        room.Sprite = Sprite.Named(picture);
        if (needsBlur)
            room.Material = new Material("OutOfFocus");
        return WorkTable.AddTo(scenery, cloth);
    }

    static Camera AddScenery(SceneObject root, Camera boardCamera)
    {
        var scenery = root.AddChild("Scenery");
        var table = AddRoomOf(StatisticsManager.GetLevelNumber(), scenery);
        var paralax = root.Add<Match3Paralax>();
        paralax.backgroundTransform = scenery.Transform;
        paralax.girlTransform = HeroineLayout.AddTo(root, table);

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
