using Engine;
using Modules.Logging;

namespace Modules.Singletons;

/// <summary>Base of settings: one shared asset for each class, registered under the name of the class.</summary>
public abstract class ScriptableSingleton<T> : Asset where T : ScriptableSingleton<T>, new()
{
    static readonly Static<T?> cachedInstance = new(() => null);

    public static string FileName => typeof(T).Name;

    /// <summary>The settings asset; without one, an instance with the constructor's defaults.</summary>
    public static T Instance
    {
        get
        {
            if (Find() is { } found)
                return found;

            CustomDebug.LogWarning($"No instance of {FileName} found, using default values");
            return cachedInstance.Value = new T();
        }
    }

    public static bool DoesInstanceExist => Find() is not null;

    static T? Find()
    {
        if (!cachedInstance.Value.IsAlive())
            cachedInstance.Value = Resources.Find<T>(FileName);
        return cachedInstance.Value;
    }
}
