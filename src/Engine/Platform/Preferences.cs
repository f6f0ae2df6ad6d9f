namespace Engine.Platform;

/// <summary>
/// The user's persistent key-value store of ints, floats and strings. Changes reach the disk with <see cref="Save"/>. A value of
/// another type than the requested one counts as absent. A failed save is tried again after a second, and then less and less often,
/// until it succeeds. Main thread only.
/// </summary>
public sealed class Preferences
{
    const double FirstRetryPause = 1;
    const double LongestRetryPause = 60;

    static readonly Static<Preferences?> current = new(() => null);

    readonly PreferencesFile file;
    readonly Dictionary<string, object> values;
    bool isChanged;

    /// <summary>Seconds between the last attempt to save and the next one; 0 while saving works.</summary>
    double retryPause;
    double retryTime;

    /// <summary>Opens the store in this file; a missing file is an empty store.</summary>
    /// <exception cref="IOException">The file exists but can't be read.</exception>
    public Preferences(string path)
    {
        file = new PreferencesFile(path);
        values = file.Load(out isChanged);
    }

    /// <summary>The store of the running application: "preferences" in its user folder, unless another was given.</summary>
    public static Preferences Current
    {
        get => current.Value ??= new Preferences(Path.Combine(Application.UserFolder, "preferences"));
        set => current.Value = value;
    }

    /// <summary>Saves the application's store, if it has been opened.</summary>
    public static void SaveCurrent() => current.Value?.Save();

    /// <summary>Whether the last changes could not be saved.</summary>
    public bool IsSaveFailing => file.IsFailing;

    public int GetInt(string key, int defaultValue = 0) => Get(key, defaultValue);

    public float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);

    public string GetString(string key, string defaultValue = "") => Get(key, defaultValue);

    public void SetInt(string key, int value) => Set(key, value);

    public void SetFloat(string key, float value) => Set(key, value);

    public void SetString(string key, string? value) => Set(key, value ?? "");

    public bool HasKey(string key) => values.ContainsKey(key);

    public void DeleteKey(string key) => isChanged |= values.Remove(key);

    public void DeleteAll()
    {
        isChanged |= values.Count > 0;
        values.Clear();
    }

    /// <summary>Writes the store to disk and returns whether that succeeded.</summary>
    public bool Save()
    {
        if (!isChanged && !file.IsFailing)
            return true;

        isChanged = false;
        return file.TrySave(values);
    }

    /// <summary>Called every frame.</summary>
    internal static void RetryFailedSave() => current.Value?.RetryFailedSave(Time.RealNow);

    void RetryFailedSave(double now)
    {
        if (!file.IsFailing)
        {
            retryPause = 0;
            return;
        }

        if (retryPause > 0 && now < retryTime)
            return;

        if (retryPause > 0)
            Save();
        retryPause = Math.Clamp(2 * retryPause, FirstRetryPause, LongestRetryPause);
        retryTime = now + retryPause;
    }

    T Get<T>(string key, T defaultValue) => values.TryGetValue(key, out var value) && value is T typed ? typed : defaultValue;

    void Set(string key, object value)
    {
        if (values.TryGetValue(key, out var old) && old.Equals(value))
            return;
        values[key] = value;
        isChanged = true;
    }
}
