using System.Reflection;
using Engine.Formats;

namespace Engine.Platform;

/// <summary>Who the running application is and where its files lie. A launcher sets what differs before the start.</summary>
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

    /// <summary>The name by which stores know the application: "com.example.game".</summary>
    public static string Identifier
    {
        get => identifier.Value ?? Name;
        set => identifier.Value = value;
    }

    /// <summary>Three numbers: "1.4.2".</summary>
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

    /// <summary>The packed resources, which came with the application and are only read.</summary>
    public static string ContentFolder
    {
        get => contentFolder.Value ?? FindContentFolder();
        set => contentFolder.Value = value;
    }

    /// <summary>Packed files that are read by their path instead of being loaded as resources.</summary>
    public static string StreamingFolder => Path.Combine(ContentFolder, "StreamingAssets");

    /// <summary>Where the application keeps what belongs to this user: preferences, downloads.</summary>
    public static string UserFolder
    {
        get => userFolder.Value ?? Path.Combine(DataFolder(), Name);
        set => userFolder.Value = value;
    }

    /// <summary>The user folder is deleted after this run, so saves need not wait for the disk to survive a power failure.</summary>
    public static bool IsUserFolderTemporary
    {
        get => isUserFolderTemporary.Value;
        set => isUserFolderTemporary.Value = value;
    }

    /// <summary>Answers in the next frame. A desktop has no such identifier, so the answer is empty.</summary>
    public static void RequestAdvertisingIdentifier(Action<string> received) => MainThread.Post(() => received(""));

    /// <summary>Users who are new to their system may have no such folder yet.</summary>
    static string DataFolder() =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);

    /// <summary>A published game has its content beside the program. A build finds it further up, at the top of the repository.</summary>
    static string FindContentFolder()
    {
        for (var folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
            if (File.Exists(Path.Combine(folder, ContentFolderName, ContentIndex.FileName)))
                return Path.Combine(folder, ContentFolderName);

        return Path.Combine(AppContext.BaseDirectory, ContentFolderName);
    }
}
