namespace Quenlith.Services;

/// <summary>The game's identity with the social service.</summary>
public sealed class QzFacebookSettings : AndroidServiceSettings<QzFacebookSettings>
{
    /// <summary>The manifest line that turns the service's automatic event logging off.</summary>
    public const string DisableAutoLogManifestLine =
        """<meta-data android:name="com.facebook.sdk.AutoLogAppEventsEnabled" android:value="false"/>""";

    /// <summary>The format of the manifest line for the app id, for an <see cref="AndroidManifestElement"/>.</summary>
    public const string AppIdManifestFormat = """<meta-data android:name="com.facebook.sdk.ApplicationId" android:value="{0}"/>""";

    const string FB_PREFIX_URL_SCHEME = "fb";
    const string DEPENDENCIES_GRADLE_ELEMENTS = "compile 'com.facebook.android:facebook-login:4.+'";

    public string appID = "";
    public string displayName = "";
    public string clientToken = "";

    /// <summary>Switches for the tools that build the game for a phone.</summary>
    public bool isAutoLogAppEventsEnabled = true;
    public bool linkFrameworks = true;

    public static string[] DependenciesGradleElements => AndroidSettingUtils.SplitString(DEPENDENCIES_GRADLE_ELEMENTS);

    public static bool IsAutoLogAppEventsEnabled => Instance.isAutoLogAppEventsEnabled;

    public static string AppID() => Instance.appID;

    public static string DisplayName() => Instance.displayName;

    public static string ClientToken() => Instance.clientToken;

    public static bool LinkFrameworks() => Instance.linkFrameworks;

    public static string URLScheme() => FB_PREFIX_URL_SCHEME + AppID();
}
