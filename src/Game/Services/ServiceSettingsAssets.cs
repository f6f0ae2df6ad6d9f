/*
 * Creates the settings objects in code, each builder being tagged with the name of the type that
 * it returns. Three of them return the type's own defaults; only the target settings are filled in
 * here.
 */
using Engine;
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>The settings of vibration, of the games service and of the phone builds.</summary>
static class ServiceSettingsAssets
{
    [ResourceBuilder(nameof(QzVibrationSettings))]
    internal static QzVibrationSettings BuildVibration() => new();

    [ResourceBuilder(nameof(QzGPGSSettings))]
    internal static QzGPGSSettings BuildGamesService() => new();

    [ResourceBuilder(nameof(GradleBuldSettings))]
    internal static GradleBuldSettings BuildGradle() => new();

    [ResourceBuilder(nameof(TargetSettings))]
    internal static TargetSettings BuildTargets()
    {
        // One identity serves both iOS and Android, so an edit here changes both. Identifier and
        // version come from Application.
        var identity = new TargetSettings.Identity(
            Application.Identifier, applicationName: "Quenlith", applicationCompany: "Tarvo", engineProjectId: "", Application.Version);
        return new TargetSettings { iosSettings = identity, androidSettings = identity };
    }
}
