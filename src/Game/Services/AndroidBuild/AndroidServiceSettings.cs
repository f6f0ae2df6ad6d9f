using Modules.Singletons;

namespace Quenlith.Services;

/// <summary>A settings asset that also says what its service adds to an Android build.</summary>
public abstract class AndroidServiceSettings<T> : ScriptableSingleton<T>
    where T : AndroidServiceSettings<T>, new()
{
    public AndroidBuildSettings androidSettings = new();

    public static AndroidBuildSettings AndroidSettings
    {
        get => Instance.androidSettings;
        set => Instance.androidSettings = value;
    }
}
