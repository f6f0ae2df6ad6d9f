using System.Globalization;
using Engine;
using Engine.Platform;
using Engine.Storage;
using Modules.Assets;
using Modules.Saving;
using Modules.Singletons;

namespace Quenlith.Story;

/// <summary>Keeps the player's progress in all stories, as one text among the stored values.</summary>
public class SaveManager : SingletonComponent<SaveManager>, IInitializable
{
    /// <summary>Where a text that can't be read is kept, for whoever may still save it.</summary>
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

    /// <summary>The name that the progress would have as a file of its own.</summary>
    public string Filename => field ??= PathUtils.AppendPathComponent(Application.UserFolder, GamePreferences.StorySaveFile);

    /// <summary>The version of the game that stored the player's values.</summary>
    public string Version
    {
        get => CustomPlayerPrefs.GetString(GamePreferences.ApplicationVersion);
        set => CustomPlayerPrefs.SetString(GamePreferences.ApplicationVersion, value, false);
    }

    public void Initialize() => LoadData();

    /// <summary>Reads the progress, or begins a new one.</summary>
    public void LoadData()
    {
        if (LoadFromContainer())
            return;

        data = new DataContainer();
        WriteToContainer();
    }

    /// <summary>Reads the stored progress; false if there is none, or none that can be read.</summary>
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

    /// <summary>Whether another version stored the values, by the first one to three of its numbers.</summary>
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

    /// <summary>A newer version of the game may forget what the player has stored.</summary>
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
