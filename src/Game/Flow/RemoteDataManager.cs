using Modules.Singletons;

namespace Quenlith;

/// <summary>Numbers that are set from afar. Nothing sets any yet.</summary>
public class RemoteDataManager : SingletonComponent<RemoteDataManager>, IInitializable
{
    readonly Dictionary<string, int> integerValues = [];

    public void Initialize() { }

    /// <summary>-1 for what isn't set.</summary>
    public int GetIntegerValue(string? key) =>
        string.IsNullOrEmpty(key) ? -1 : integerValues.GetValueOrDefault(key, -1);
}
