using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>Builds the scene of a level: the board with its standing managers, its camera, and the picture behind it.</summary>
static class Match3Scene
{
    /// <summary>The board stands below the middle of the free space, so that it lies on the table with its spawners.</summary>
    const float BoardHeightOnScreen = 0.398f;

    const float CameraDistance = 1000;

    /// <summary>The pictures that may first appear in the middle of a level. They load with the scene, behind its transition.</summary>
    static readonly string[] preloadedFolders =
        ["Pieces", "Boosters", "Obstacles", "Specials", "Toys", "Level", "Skeletons/colorBall", "Surfaces/grass1"];

    /// <summary>Stands for the texture of new oil and carpet. Its whole folder would bring the large sheets along.</summary>
    const string PreloadedPatch = "Surfaces/oilDrop";

    [SceneBuilder(ScenesNames.Match3Scene, IsHome = true)]
    internal static void Build()
    {
        Array.ForEach(preloadedFolders, TexturePreloads.AddFolder);
        Sprite.Named(PreloadedPatch);
        BoardBackground.Build(AddCamera());
        AddBoard();
        new SceneObject("Offers").Add<OutOfMovesManager>().outOfMovesData = Resources.Load<ProductPackData>(PackCatalogue.OutOfMovesPath)!;
    }

    static Camera AddCamera()
    {
        var camera = new SceneObject("Match3Camera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -CameraDistance);
        camera.layers = 1u << DefaultTargetCollector.BoardLayer;
        camera.order = ScreenOrder.BoardCamera;
        camera.Add<Match3Camera>();
        camera.Add<CameraShaker>();
        return camera;
    }

    /// <summary>The managers subscribe to events in the order in which they are added.</summary>
    static void AddBoard()
    {
        var board = new SceneObject("Board").Add<Board>();
        board.destroyedObjectsTypes = [ObjectType.Pillow, ObjectType.Shaving];
        board.destroyedObjectProtectionsTypes = [ProtectionType.Chains, ProtectionType.Crate];
        board.destroyedCellProtectionsTypes = [ProtectionType.TarvoCrate];
        board.Add<ObjectsPool>();
        board.Add<GravitationManager>();
        board.Add<FallManager>();
        board.Add<SpawnManager>();
        var matchManager = board.Add<MatchManager>();
        board.Add<DamageManager>();
        board.Add<ExplosionManager>();
        BoosterRules.Configure(board.Add<BoostersManager>());
        board.Add<ProtectionManager>();
        board.Add<TargetManager>();
        board.Add<ExternalHintManager>();
        board.Add<BoardScaleManager>().relativeYPosition = BoardHeightOnScreen;
        board.Add<BoardEffectManager>();
        board.Add<ShineManager>();
        board.Add<Match3BackControl>();
        board.Add<Match3SceneManager>();

        var sounds = board.Add<Match3SoundsManager>();
        sounds.board = board;
        sounds.matchManager = matchManager;
    }
}
