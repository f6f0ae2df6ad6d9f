using Modules.Singletons;

namespace Quenlith;

/// <summary>Integer values by key, meant for remote configuration. The game stores none, so every key reads as unset.</summary>
public class RemoteDataManager : SingletonComponent<RemoteDataManager>, IInitializable
{
    readonly Dictionary<string, int> integerValues = [];

    public void Initialize() { }

    /// <summary>The value, or -1 for an unknown key.</summary>
    public int GetIntegerValue(string? key) =>
        string.IsNullOrEmpty(key) ? -1 : integerValues.GetValueOrDefault(key, -1);
}
