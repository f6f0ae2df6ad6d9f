using System.Numerics;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Particles;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The toys under the floor tiles: a duck in one cell, a bunny upright, an engine across, and a teddy in all other sizes.</summary>
static class HiddenToyLooks
{
    /// <summary>The size in cells at which a toy arrives in its goal slot.</summary>
    const float SlotCells = 0.9f;

    static readonly (int Columns, int Rows, string Picture, CurvePlacement Flight)[] toys =
    [
        (2, 2, "teddy", CurvePlacement.Undertile2x2FlyToUi),
        (1, 1, "duck", CurvePlacement.UndertileFlyToUi),
        (1, 2, "bunny", CurvePlacement.Undertile1x2FlyToUi),
        (2, 1, "engine", CurvePlacement.Undertile2x1FlyToUi),
        (2, 3, "bunny", CurvePlacement.Undertile2x4FlyToUi),
        (2, 4, "bunny", CurvePlacement.Undertile2x4FlyToUi),
        (3, 2, "engine", CurvePlacement.Undertile4x2FlyToUi),
        (4, 2, "engine", CurvePlacement.Undertile4x2FlyToUi),
        (3, 3, "teddy", CurvePlacement.Undertile3x4FlyToUi),
        (3, 4, "teddy", CurvePlacement.Undertile3x4FlyToUi),
        (4, 4, "teddy", CurvePlacement.Undertile3x4FlyToUi),
    ];

    [ResourceRegistration]
    internal static void Register() => Resources.Register(Settings.TemplatePath(TemplateKind.UnderTileObject), Template);

    [LibraryContent]
    internal static void AddTo(Visuals library)
    {
        library.undertileVisualSettings = new UnderTileObjectVisualSettings
        {
            TargetIcon = Sprite.Named("Toys/teddy"),
            SortingLayerId = library.GetSortingLayerId(TarvoSortingLayerNames.FxProtectionsUnder),
            targetCollectible = TarvoDefaultTargetCollector.Big(),
        };
        foreach (var (columns, rows, picture, flight) in toys)
        {
            library.undertileVisualSettings.undertileToys[new(columns, rows)] = new UndertileSettings(Sprite.Named($"Toys/{picture}"), flight);
            library.curves[flight] = Flight(endScale: SlotCells / Math.Max(columns, rows));
        }
        library.fxs[FxType.ToySparkles] = Sparkles();
    }

    static SceneObject Template()
    {
        var root = new SceneObject("HiddenToy");
        var toy = root.Add<UnderTileObject>();
        toy.sprite = root.AddChild("Sprite").Add<SpriteRenderer>();
        toy.bed = root.AddChild("Bed").Add<SpriteRenderer>();
        toy.bed.Sprite = Sprite.Named("Toys/bed");
        toy.bed.DrawMode = DrawMode.Sliced;
        toy.bed.SortingOrder = -1;
        root.Add<MoveModule>();
        return root;
    }

    /// <summary>The toy lingers over its place, so that the player sees what she has found.</summary>
    static AnimationData Flight(float endScale) => new()
    {
        Time = 1.05f,
        BezierPivot = new Vector3(-120, -60, 0),
        PositionCurve = AnimationCurve.Smooth((0, 0), (0.35f, 0.02f), (1, 1)),
        ScaleXCurve = Curves.Swing((0, 1), (0.2f, 1.25f), (0.35f, 1.15f), (1, endScale)),
        AngleShift = 10,
        AngleCurve = AnimationCurve.Smooth((0, 0), (0.15f, 1), (0.35f, -1), (1, 0)),
    };

    static SceneObject Sparkles()
    {
        SceneObject effect = new Effect("ToySparkles").Wake(Palette.Gold.Lighter()).With(sparks =>
        {
            sparks.rate = 16;
            sparks.shape = EmitterShape.Box;
            sparks.shapeScale = new Vector3(Cell.Size, Cell.Size, 0);
        });
        effect.Add<FxSpawnIncreaser>();
        return effect;
    }
}
