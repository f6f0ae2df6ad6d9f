using Engine;
using Quenlith.Asset;

namespace Quenlith;

/// <summary>The game's general settings, where they differ from what their constructors give.</summary>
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

    [ResourceBuilder(nameof(GameSettings))]
    internal static GameSettings BuildGameSettings() => new();

    [ResourceBuilder(nameof(AssetPaths))]
    internal static AssetPaths BuildAssetPaths() => new() { audioInfo = SoundTable.Build() };
}
