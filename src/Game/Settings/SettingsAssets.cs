using Engine;
using Quenlith.Asset;

namespace Quenlith;

/// <summary>The game's general settings, where they differ from their defaults.</summary>
static class SettingsAssets
{
    [ResourceBuilder(nameof(DynamicSettings))]
    internal static DynamicSettings BuildDynamicSettings() => new()
    {
        EndBlurValue = 16,
        EndBlurAditiveColor = new Color(0.03f, 0, 0.02f, 0),
        StartBlurMultiplayerColor = Color.White,
        EndBlurMultiplayerColor = new Color(0.78f, 0.68f, 0.76f),
    };

    /// <summary>Under a popup, music and sounds are 5 dB softer; the constructor's 20 dB would silence the popup's own sounds.</summary>
    [ResourceBuilder(nameof(GameSettings))]
    internal static GameSettings BuildGameSettings() => new() { MutedMisicVolume = 0.75f };

    [ResourceBuilder(nameof(AssetPaths))]
    internal static AssetPaths BuildAssetPaths() => new() { audioInfo = SoundTable.Build() };
}
