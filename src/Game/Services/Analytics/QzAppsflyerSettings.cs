using Modules.Singletons;

namespace Quenlith.Services;

/// <summary>The game's identity with the attribution service.</summary>
public sealed class QzAppsflyerSettings : ScriptableSingleton<QzAppsflyerSettings>
{
    public string appID = "";
    public string devKey = "";

    public static string AppID() => Instance.appID;

    public static string DevKey() => Instance.devKey;
}
