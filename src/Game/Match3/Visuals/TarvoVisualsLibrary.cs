using System.Numerics;
using Engine;
using Quenlith.Match3.Fading;

namespace Quenlith.Match3;

/// <summary>The looks that belong to the game rather than to the board: its own effects, and the colours of the spotlight.</summary>
public sealed class TarvoVisualsLibrary : Engine.Asset
{
    const string AssetName = "TarvoVisualsLibrary";

    public Dictionary<FxType, SceneObject> effects = [];
    public FadeColorSettings dialogueFadeColorSettings = new();
    public FadeColorSettings tutorialFadeColorSettings = new();

    /// <summary>The game's effects outside the board.</summary>
    public enum FxType
    {
        FurnitureBuy = 1,
    }

    public static TarvoVisualsLibrary VisualsLibrary => Resources.Load<TarvoVisualsLibrary>(AssetName)!;

    public FadeColorSettings DialogueFadeColorSettings => dialogueFadeColorSettings;

    public FadeColorSettings TutorialFadeColorSettings => tutorialFadeColorSettings;

    /// <summary>A new effect, which belongs to the caller; null for a kind without a template.</summary>
    public SceneObject? this[FxType fx, Transform? root, Vector3 position] => effects.GetValueOrDefault(fx)?.Instantiate(root, position);

    [ResourceBuilder(AssetName)]
    internal static TarvoVisualsLibrary Build() => new() { tutorialFadeColorSettings = SpotlightLayout.Colors };
}
