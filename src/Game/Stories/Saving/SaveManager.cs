using System.Globalization;
using Engine;
using Engine.Platform;
using Engine.Storage;
using Modules.Assets;
using Modules.Saving;
using Modules.Singletons;

namespace Quenlith.Story;

/// <summary>Keeps the player's progress in all stories, as one JSON text in the preferences.</summary>
public class SaveManager : SingletonComponent<SaveManager>, IInitializable
{
    /// <summary>The preference key under which an unreadable save is kept for recovery.</summary>
    const string DamagedFile = GamePreferences.StorySaveFile + ".damaged";

    DataContainer? data;

    /// <summary>Loaded on first use.</summary>
    public DataContainer Data
    {
        get
        {
            if (data is null)
                LoadData();
            return data!;
        }
    }

    /// <summary>The path of the save as a file. The game stores it in the preferences instead.</summary>
    public string Filename => field ??= PathUtils.AppendPathComponent(Application.UserFolder, GamePreferences.StorySaveFile);

    /// <summary>The version of the game that stored the player's values.</summary>
    public string Version
    {
        get => CustomPlayerPrefs.GetString(GamePreferences.ApplicationVersion);
        set => CustomPlayerPrefs.SetString(GamePreferences.ApplicationVersion, value, false);
    }

    public void Initialize() => LoadData();

    /// <summary>Loads the save, or creates and stores an empty one.</summary>
    public void LoadData()
    {
        if (LoadFromContainer())
            return;

        data = new DataContainer();
        WriteToContainer();
    }

    /// <summary>Loads the save. Returns false if it is missing or unreadable.</summary>
    public bool LoadFromContainer()
    {
        var text = CustomPlayerPrefs.GetString(GamePreferences.StorySaveFile);
        if (text == "")
            return false;

        try
        {
            data = StoredNulls.Refuse(StoredText.Read<DataContainer>(text));
            return true;
        }
        catch (InvalidDataException fault)
        {
            Log.Error($"The progress of the stories can't be read and is kept as '{DamagedFile}'. {fault.Message}");
            CustomPlayerPrefs.SetString(DamagedFile, text, false);
            return false;
        }
    }

    public void SaveData()
    {
        if (data is not null)
            WriteToContainer();
    }

    public void WriteToContainer() => CustomPlayerPrefs.SetString(GamePreferences.StorySaveFile, StoredText.Write(data), true);

    /// <summary>Forgets all progress.</summary>
    public void ResetContainer()
    {
        CustomPlayerPrefs.DeleteKey(GamePreferences.StorySaveFile);
        data = null;
    }

    /// <summary>Whether the stored and the running version differ in their first one to three numbers.</summary>
    public bool IsApplicationVersionChanged(int compareDepth)
    {
        if (Version == Application.Version)
            return false;
        if (Version == "")
            return true;

        var depth = Math.Clamp(compareDepth, 1, 3);
        var stored = Version.Split('.');
        var running = Application.Version.Split('.');
        if (Math.Min(stored.Length, running.Length) < depth)
            throw new InvalidDataException(string.Create(CultureInfo.InvariantCulture,
                $"The application version shoild contain {depth} or more digits separated by dots for selected compare depth."));
        return !stored.Take(depth).SequenceEqual(running.Take(depth));
    }

    /// <summary>An update of the game may wipe the preferences, so the save is reloaded then.</summary>
    protected override void OnEnabled()
    {
        if (ApplicationManager.InstanceIfExist is { } application)
            application.ApplicationVersionChanged += LoadData;
    }

    protected override void OnDisabled()
    {
        if (ApplicationManager.InstanceIfExist is { } application)
            application.ApplicationVersionChanged -= LoadData;
    }
}
