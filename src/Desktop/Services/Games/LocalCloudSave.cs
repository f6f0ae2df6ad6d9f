using Engine;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>
/// The platform's side of <see cref="QzSavedGamesGPGS"/>: one file, replaced whole or not at all. An empty answer means that there
/// is no save. An unreadable save gets no answer, and is not written over until it has been read or deleted.
/// </summary>
sealed class LocalCloudSave : IPlatformClass
{
    internal const string FileName = "cloud-save.json";

    readonly UserFile file = new(FileName);
    IPexanorCallback? saved;
    IPexanorCallback? loaded;
    bool isUnreadable;

    public object? Call(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzSavedGamesGPGSInit", []):
                break;
            case ("QzSavedGamesGPGSSetCallbacks", [IPexanorCallback onSaved, IPexanorCallback onLoaded]):
                saved = onSaved;
                loaded = onLoaded;
                break;
            case ("QzSavedGamesGPGSLoadGameProgress", []):
                Load();
                break;
            case ("QzSavedGamesGPGSSaveGameProgress", [string json]):
                PlatformThread.Answer(saved, !isUnreadable && IsTable(json) && file.WriteText(json));
                break;
            case ("QzSavedGamesGPGSDeleteGameProgress", []):
                if (file.Delete())
                    isUnreadable = false;
                break;
            default:
                throw new MissingMethodException(nameof(QzSavedGamesGPGS), methodName);
        }

        return null;
    }

    static bool IsTable(string json) => NativeJson.ReadObject<Dictionary<string, object?>>(json) is not null;

    void Load()
    {
        isUnreadable = !file.TryReadText(out var json) || json is not null && !IsTable(json);
        if (isUnreadable)
            Log.Warning($"The cloud save in {FileName} cannot be read; it is left as it is.");
        else
            PlatformThread.Answer(loaded, json ?? "");
    }
}
