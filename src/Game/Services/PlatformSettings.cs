using Engine;
using Engine.Drawing;

namespace Quenlith.Services;

/// <summary>The game's values for the platform's services. These are all local, so there are no keys or identifiers to give.</summary>
static class PlatformSettings
{
    [ResourceBuilder(nameof(QzFirebaseSettings))]
    internal static QzFirebaseSettings BuildAnalytics() => new();

    [ResourceBuilder(nameof(QzAppsflyerSettings))]
    internal static QzAppsflyerSettings BuildAttribution() => new();

    [ResourceBuilder(nameof(QzFacebookSettings))]
    internal static QzFacebookSettings BuildSocial() => new() { displayName = "Quenlith" };

    [ResourceBuilder(nameof(QzNotificationSettings))]
    internal static QzNotificationSettings BuildNotifications() => new() { NotificationIconTexture = Sprite.Named("Interface/heart") };
}
