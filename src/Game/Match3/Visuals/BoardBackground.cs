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

    /// <summary>In the order of the levels. The places of the stories are drawn sharp, so they are blurred here.</summary>
    static readonly Room[] rooms =
    [
        new("Backgrounds/levelSewingRoom", Cloth: new(0.5f, 0.8f, 0.76f)),
        new("Backgrounds/levelBalcony", Cloth: new(0.96f, 0.55f, 0.5f), Lift: 860),
        new("Backgrounds/levelFabricShop", Cloth: new(0.72f, 0.64f, 0.9f)),
        new("SpriteObjects/harbour", Cloth: new(0.44f, 0.66f, 0.88f), NeedsBlur: true, Lift: 520),
        new("SpriteObjects/library", Cloth: new(0.3f, 0.56f, 0.46f), NeedsBlur: true),
        new("SpriteObjects/terrace", Cloth: new(0.42f, 0.44f, 0.76f), NeedsBlur: true),
        new("SpriteObjects/storeHallDay", Cloth: new(0.9f, 0.66f, 0.3f), NeedsBlur: true),
        new("SpriteObjects/thimbleLaneSnow", Cloth: new(0.78f, 0.3f, 0.34f), NeedsBlur: true, Lift: 640),
        new("SpriteObjects/ballroom", Cloth: new(0.24f, 0.34f, 0.6f), NeedsBlur: true),
        new("SpriteObjects/catwalk", Cloth: new(0.26f, 0.54f, 0.66f), NeedsBlur: true),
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
        var (picture, cloth, needsBlur, lift) = rooms[Math.Max(levelNumber - 1, 0) / LevelsPerRoom % rooms.Length];
        var room = scenery.AddChild("Room").Add<SpriteRenderer>();
        room.Owner.Layer = RoomLayer;
        room.SortingLayerName = TarvoSortingLayerNames.Background;
        room.Transform.LocalPosition = Vector3.UnitY * lift;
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
        camera.order = ScreenOrder.RoomCamera;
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

    /// <summary>The picture is raised by the lift, so that its best part is seen above the table and not its ceiling.</summary>
    sealed record Room(string Picture, Color Cloth, bool NeedsBlur = false, float Lift = 380);
}
