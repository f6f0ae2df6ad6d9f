/*
 * Supplies the settings objects that the service wrappers read, one builder method for each
 * settings type. The ResourceBuilder attribute ties each method to a resource name, taken with
 * nameof from the settings type, so renaming a type renames its resource too. Most builders return
 * the type's defaults.
 */
using Engine;
using Engine.Drawing;
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>Builds the settings assets of the platform's services. All services are local, so there are no keys or identifiers.</summary>
static class PlatformSettings
{
    [ResourceBuilder(nameof(QzFirebaseSettings))]
    internal static QzFirebaseSettings BuildAnalytics() => new();

    [ResourceBuilder(nameof(QzAppsflyerSettings))]
    internal static QzAppsflyerSettings BuildAttribution() => new();

    [ResourceBuilder(nameof(QzFacebookSettings))]
    internal static QzFacebookSettings BuildSocial() => new() { displayName = "Quenlith" };

    /// <summary>
    /// Only the notification icon is set; the view icon and background stay null, so their names
    /// reach the platform as null. Both text colours keep their default of black.
    /// </summary>
    [ResourceBuilder(nameof(QzNotificationSettings))]
    internal static QzNotificationSettings BuildNotifications() => new() { NotificationIconTexture = Sprite.Named("Interface/heart") };

    [ResourceBuilder(nameof(QzVibrationSettings))]
    internal static QzVibrationSettings BuildVibration() => new();

    [ResourceBuilder(nameof(QzGPGSSettings))]
    internal static QzGPGSSettings BuildGamesService() => new();

    [ResourceBuilder(nameof(GradleBuldSettings))]
    internal static GradleBuldSettings BuildGradle() => new();

    [ResourceBuilder(nameof(TargetSettings))]
    internal static TargetSettings BuildTargets()
    {
        // Both targets get the same identity, with the identifier and version taken from
        // Application.
        var identity = new TargetSettings.Identity(
            Application.Identifier, applicationName: "Quenlith", applicationCompany: "Tarvo", engineProjectId: "", Application.Version);
        return new TargetSettings { iosSettings = identity, androidSettings = identity };
    }
}
