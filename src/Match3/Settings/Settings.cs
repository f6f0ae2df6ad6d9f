using Engine;
using Engine.Text;

namespace Modules.Match3;

/// <summary>The timings, limits, scenes and templates of the match-3 module.</summary>
public sealed class Settings : Asset
{
    public const string AssetName = "Match3Settings";

    const float DiagonalOfSquare = 1.4142135f;

    static readonly Static<Settings?> match3 = new(() => null);

    float diagonalFallingDuration = -1;

    public static Settings Match3 =>
        match3.Value ??= Resources.Load<Settings>(AssetName) ?? throw new InvalidOperationException($"There is no {AssetName}.");

    /// <summary>A board of this many columns and rows fills the free part of the screen.</summary>
    public ushort BoardWidth { get; init; } = 8;

    public ushort BoardHeight { get; init; } = 8;

    public TilemapDescription BoardTilemapDescription => TilemapDescription.Board;

    /// <summary>The soft edge of the background's mask on boards of several parts.</summary>
    public float BigBoardMaskAlphaSize { get; init; } = 20;

    /// <summary>The z offset, from its cell, of the mask that hides a spawner's content.</summary>
    public float BoardSpawnerMaskZOffset { get; init; } = -2.5f;

    /// <summary>The number of different seeds from which a play without a given seed gets one.</summary>
    public int MaxRandomSeed { get; init; } = 10000;

    /// <summary>How many of the latest seeds are not chosen again.</summary>
    public int SeedReiterativeLimit { get; init; } = 3;

    /// <summary>Whether spawned objects fall as fast as those before them.</summary>
    public bool IsSpawnAccumulateCombo { get; init; }

    /// <summary>Seconds for the first cell of a fall.</summary>
    public float StraightFallingDuration { get; init; } = 0.08f;

    /// <summary>Seconds by which each further cell of a fall is shorter than the one before.</summary>
    public float FallingAccelerationPerCell { get; init; } = 0.015f;

    public int CellsForMaxFallingSpeed { get; init; } = 3;

    /// <summary>Seconds before an object starts to fall.</summary>
    public float DelayBetweenYFalling { get; init; } = 0.05f;

    /// <summary>Seconds for a slide to the next column; as fast as a straight fall unless given.</summary>
    public float DiagonalFallingDuration
    {
        get
        {
            if (diagonalFallingDuration < 0)
                diagonalFallingDuration = StraightFallingDuration * DiagonalOfSquare;
            return diagonalFallingDuration;
        }
        init => diagonalFallingDuration = value;
    }

    /// <summary>The scene in which a level is played.</summary>
    public string Match3SceneName { get; init; } = "";

    /// <summary>The scene in which levels are made, and the key under which it keeps its level's number.</summary>
    public string LevelEditor3SceneName { get; init; } = "";

    /// <summary>The folder in which a level editor keeps levels as JSON; play does not read it.</summary>
    public string JsonLevelsPath { get; init; } = "";

    /// <summary>The folder in which a level editor keeps levels in binary form; play does not read it.</summary>
    public string BinaryLevelsPath { get; init; } = "";

    /// <summary>The font of a level editor's debug labels; play does not read it.</summary>
    public Font? TestFont { get; init; }

    /// <summary>Seconds from a landing to <see cref="FallManager.FallPartialEnded"/>.</summary>
    public float OneObjectFellEventDelay { get; init; } = 0.25f;

    /// <summary>Seconds from the last landing to <see cref="FallManager.FallEnded"/>.</summary>
    public float AllObjectsFellEventDelay { get; init; } = 0.25f;

    /// <summary>Seconds before something made on the board shows.</summary>
    public float OnBoardSpawnDelay { get; init; } = 0.1f;

    /// <summary>Whether two merged boosters also hit the cells beside those they destroy.</summary>
    public bool IsBoosterMergeDamageNeighbors { get; init; } = true;

    public TargetBoosterSettings TargetBoosterSettings { get; init; } = TargetBoosterSettings.Default();

    /// <summary>Whether a walking cookie lays carpet.</summary>
    public bool DoesCookieTransportCarpet { get; init; }

    /// <summary>The parts of a box of drawings.</summary>
    public BigObjectWithPartsSettings BigObjectWithPartsSettings =>
        field ??= Resources.Find<BigObjectWithPartsSettings>(BigObjectWithPartsSettings.AssetName) ?? new();

    /// <summary>The parts of a box of paints.</summary>
    public BigColorObjectWithPartsSettings BigColorObjectWithPartsSettings =>
        field ??= Resources.Find<BigColorObjectWithPartsSettings>(BigColorObjectWithPartsSettings.AssetName) ?? new();

    /// <summary>The resource under which the game registers the template of a kind.</summary>
    public static string TemplatePath(TemplateKind kind) => $"Match3/{kind}";

    /// <summary>Instantiates a kind's template under a parent, keeping its local placement; null for a kind without a template.</summary>
    public T? Instantiate<T>(TemplateKind kind, Transform? parent) where T : Component =>
        Resources.Find<SceneObject>(TemplatePath(kind))?.Instantiate(parent).Find<T>();

    /// <summary>Whether the history of seeds always leaves a choice.</summary>
    public bool RandomSettingsCheck(int value) => MaxRandomSeed - SeedReiterativeLimit > 1;
}
