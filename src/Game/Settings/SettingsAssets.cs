using Engine;
using Quenlith.Asset;
using Quenlith.Story;

namespace Quenlith;

/// <summary>The settings that differ from what their constructors give.</summary>
static class SettingsAssets
{
    internal static void Register()
    {
        Resources.Register(DynamicSettings.FileName, () => new DynamicSettings
        {
            EndBlurValue = 16,
            EndBlurAditiveColor = new Color(0.03f, 0, 0.02f, 0),
            StartBlurMultiplayerColor = Color.White,
            EndBlurMultiplayerColor = new Color(0.78f, 0.68f, 0.76f),
        });
        Resources.Register(GameSettings.FileName, () => new GameSettings());
        Resources.Register(AssetPaths.FileName, () => new AssetPaths { audioInfo = SoundTable.Build() });
        Resources.Register("AudioMixer", GameMixer.Build);
        Resources.Register(StoriesCategoriesSettings.FileName, StoryCatalogue.Build);
    }
}
