namespace Quenlith.Services;

/// <summary>The game's identity with the games service.</summary>
public sealed class QzGPGSSettings : AndroidServiceSettings<QzGPGSSettings>
{
    const string DEPENDENCIES_GRADLE_ELEMENTS = "compile 'com.google.android.gms:play-services-auth:16.0.1'\t"
        + "compile 'com.google.android.gms:play-services-games:17.0.0'\t"
        + "compile \"com.android.support:support-fragment:$SUPPORT_V7\"";

    public string appId = "";

    /// <summary>Without one there is no server auth code.</summary>
    public string webClientId = "";

    public static string[] DependenciesGradleElements => AndroidSettingUtils.SplitString(DEPENDENCIES_GRADLE_ELEMENTS);

    public static string AppId() => Instance.appId;

    public static string WebClientId() => Instance.webClientId;
}
