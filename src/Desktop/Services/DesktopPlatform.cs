using Modules.Networking;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>Stand-ins for all the services of a phone. They really work, with files in the user's folder: nothing leaves the machine.</summary>
static class DesktopPlatform
{
    internal static void Register()
    {
        var events = new EventLog();
        Add(nameof(QzActivity), new Activity());
        Add(nameof(QzStoreManager), new LocalStore());
        Add(nameof(QzNotificationManager), new LocalReminders());
        Add(ReachabilityAndroid.ClassName, new NetworkMonitor());
        Add(nameof(QzFirebaseManager), new LocalAnalytics(events));
        Add(nameof(QzAppsflyerManager), new LocalAttribution(events));
        Add(nameof(QzFacebookManager), new LocalSocialLogin(events));
        Platform.Register(SystemVersion.Name, new SystemVersion());
        RegisterVibration();
        RegisterGamesService();
    }

    internal static void RegisterVibration() => Add(nameof(QzVibrationManager), new LocalVibration());

    internal static void RegisterGamesService()
    {
        Add(nameof(QzSocialGPGS), new LocalGamesService());
        Platform.Register(QzLocalUserGPGS.NativeClassName, new LocalPlayer());
        Platform.Register(QzSavedGamesGPGS.NativeClassName, new LocalCloudSave());
    }

    static void Add(string className, IPlatformClass standIn) => Platform.Register(Platform.NameOf(className), standIn);
}
