using Engine;

namespace Modules.Match3;

/// <summary>How a colour ball speeds up, and how it marks the objects that it is about to destroy.</summary>
public sealed class ColorBallFxVisualSettings : Asset
{
    public const string AssetName = "ColorBallFxVisualSettings";

    static readonly Static<ColorBallFxVisualSettings?> instance = new(() => null);

    public Dictionary<ObjectColor, SceneObject> objectFxs = [];
    public Dictionary<ObjectType, SceneObject> boosterFxs = [];

    /// <summary>The loaded settings; while they are missing, every call retries.</summary>
    public static ColorBallFxVisualSettings? Instance => instance.Value ??= Resources.Load<ColorBallFxVisualSettings>(AssetName);

    public float SizeX { get; init; } = 210;

    public float Duration { get; init; } = 0.9f;

    public float TouchDelay { get; init; } = 0.5f;

    /// <summary>How much the time scale of the ball's skeleton grows per second.</summary>
    public float SpeedFactor { get; init; } = 0.7f;

    public SceneObject? GetObjectFx(ObjectColor color) => objectFxs.GetValueOrDefault(color);

    public SceneObject? GetBoosterFx(ObjectType objectType) => boosterFxs.GetValueOrDefault(objectType);
}
