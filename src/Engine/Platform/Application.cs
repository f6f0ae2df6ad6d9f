using System.Reflection;
using Engine.Formats;

namespace Engine.Platform;

/// <summary>The application's identity and folders. A launcher overrides them before the start.</summary>
public static class Application
{
    public const string ContentFolderName = "packed";

    static readonly Static<string?> name = new(() => null);
    static readonly Static<string?> identifier = new(() => null);
    static readonly Static<string?> version = new(() => null);
    static readonly Static<string?> contentFolder = new(() => null);
    static readonly Static<string?> userFolder = new(() => null);
    static readonly Static<bool> isUserFolderTemporary = new(() => false);
    static readonly Static<bool> isDebug = new(() => IsDebugBuild);

#if DEBUG
    const bool IsDebugBuild = true;
#else
    const bool IsDebugBuild = false;
#endif

    public static string Name
    {
        get => name.Value ?? Assembly.GetEntryAssembly()?.GetName().Name ?? "Application";
        set => name.Value = value;
    }

    /// <summary>The store identifier, such as "com.example.game".</summary>
    public static string Identifier
    {
        get => identifier.Value ?? Name;
        set => identifier.Value = value;
    }

    /// <summary>The version, such as "1.4.2".</summary>
    public static string Version
    {
        get => version.Value ?? Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";
        set => version.Value = value;
    }

    /// <summary>Whether debug tools and the debug log are on: in debug builds, or when switched on at launch.</summary>
    public static bool IsDebug
    {
        get => isDebug.Value;
        set => isDebug.Value = value;
    }

    /// <summary>The read-only folder of packed resources.</summary>
    public static string ContentFolder
    {
        get => contentFolder.Value ?? FindContentFolder();
        set => contentFolder.Value = value;
    }

    /// <summary>Packed files that are read by their path instead of being loaded as resources.</summary>
    public static string StreamingFolder => Path.Combine(ContentFolder, "StreamingAssets");

    /// <summary>The folder of this user's data: preferences and downloads.</summary>
    public static string UserFolder
    {
        get => userFolder.Value ?? Path.Combine(DataFolder(), Name);
        set => userFolder.Value = value;
    }

    /// <summary>Whether the user folder is deleted after this run, in which case saves are not flushed to disk.</summary>
    public static bool IsUserFolderTemporary
    {
        get => isUserFolderTemporary.Value;
        set => isUserFolderTemporary.Value = value;
    }

    /// <summary>Calls back in the next frame with an empty string, since a desktop has no such identifier.</summary>
    public static void RequestAdvertisingIdentifier(Action<string> received) => MainThread.Post(() => received(""));

    /// <summary>It need not exist: whoever writes to the user folder creates it.</summary>
    static string DataFolder() =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>A published game has its content next to the executable; a development build finds it at the repository root.</summary>
    static string FindContentFolder()
    {
        for (var folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
            if (File.Exists(Path.Combine(folder, ContentFolderName, ContentIndex.FileName)))
                return Path.Combine(folder, ContentFolderName);

        return Path.Combine(AppContext.BaseDirectory, ContentFolderName);
    }
}
