using Modules.Singletons;

namespace Quenlith.Services;

/// <summary>The application's identity in the build for each kind of phone. The static properties are Android's.</summary>
public sealed class TargetSettings : ScriptableSingleton<TargetSettings>
{
    public Identity iosSettings = new();
    public Identity androidSettings = new();

    public static string ApplicationIdentifier => Instance.androidSettings.applicationIdentifier;

    public static string ApplicationName => Instance.androidSettings.applicationName;

    public static string ApplicationCompany => Instance.androidSettings.applicationCompany;

    public static string EngineProjectId => Instance.androidSettings.engineProjectId;

    public static string VersionName => Instance.androidSettings.versionName;

    /// <summary>The application's identity on one platform.</summary>
    public sealed record Identity(
        string applicationIdentifier = "", string applicationName = "", string applicationCompany = "", string engineProjectId = "",
        string versionName = "");
}
