using Modules.Singletons;

namespace Modules.Splash;

/// <summary>The prepared splash images that <see cref="QzSplashManager"/> chooses from.</summary>
public sealed class QzSplashSettings : ScriptableSingleton<QzSplashSettings>
{
    public string[] SplashNames { get; set; } = [];

    public bool AdditionalScreens { get; init; }

    public List<SplashInfo> SplashInfos { get; set; } = [];
}
