/*
 * Holds the app ID, the developer key and the Gradle dependency text. The static accessors read
 * the shared Instance, so callers need no settings object of their own.
 */
namespace Quenlith.Services;

/// <summary>The game's identity with the attribution service.</summary>
public sealed class QzAppsflyerSettings : AndroidServiceSettings<QzAppsflyerSettings>
{
    const string DEPENDENCIES_GRADLE_ELEMENTS = "compile 'com.appsflyer:af-android-sdk:4.+'";

    public string appID = "";
    public string devKey = "";

    public static string[] DependenciesGradleElements => AndroidSettingUtils.SplitString(DEPENDENCIES_GRADLE_ELEMENTS);

    public static string AppID() => Instance.appID;

    public static string DevKey() => Instance.devKey;
}
