using Engine;
using Modules.Match3;
using Modules.Singletons;

namespace Quenlith.Match3;

/// <summary>The sweeps of light that run over a board.</summary>
public class ShineVisualSettings : ScriptableSingleton<ShineVisualSettings>
{
    public List<ShineSettings> shineSettings = [];

    public List<ShineSettings> GetShinesSettings() => shineSettings;

    /// <summary>A default entry beyond the end of the list.</summary>
    public ShineSettings GetShineSettings(int index) => index < shineSettings.Count ? shineSettings[index] : new ShineSettings();

    [ResourceBuilder(nameof(ShineVisualSettings))]
    internal static ShineVisualSettings Build() => new()
    {
        shineSettings =
        [
            new() { shineType = ShineType.Board, width = 0.09f, strength = 0.38f, incline = -0.5f, time = 1.3f, delayTime = 11 },
            new() { objectType = ObjectType.Artifact, width = 0.2f, strength = 0.65f, incline = 0.4f, time = 0.9f, delayTime = 3.5f },
        ],
    };
}
