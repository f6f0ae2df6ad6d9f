/*
 * Keeps a table in memory and exchanges it as a single JSON text with a native class. Initialize
 * leads, by way of a sign-in if needed, to Connect, which registers the two native callbacks and
 * asks for the first load. Setters change only the table unless told to save, and Save sends all
 * of it. The answers arrive in JSONGameProgressLoaded and GameProgressSaved, on another thread
 * than the callers' own, so the table is used only under TableLock. Changes that were not saved
 * are lost when a load replaces the table.
 */
using System.Globalization;
using Engine;
using Modules.Json;
using Modules.Logging;

namespace Quenlith.Services;

/// <summary>
/// A table of values with a copy in the games service's cloud. Every load replaces the whole table, and a failed save starts a
/// load. Without the sign-in and both permissions nothing is sent. The events come on the platform's thread.
/// </summary>
public static class QzSavedGamesGPGS
{
    public const string NativeClassName = $"com.pexanor.{nameof(QzSocialGPGS)}.{nameof(QzSavedGamesGPGS)}";

    const string METHOD_INIT = "QzSavedGamesGPGSInit";
    const string METHOD_SET_CALLBACKS = "QzSavedGamesGPGSSetCallbacks";
    const string METHOD_LOAD_GAME_PROGRESS = "QzSavedGamesGPGSLoadGameProgress";
    const string METHOD_SAVE_GAME_PROGRESS = "QzSavedGamesGPGSSaveGameProgress";
    const string METHOD_DELETE_GAME_PROGRESS = "QzSavedGamesGPGSDeleteGameProgress";
    const string DEFAULT_STRING_VALUE = "";

    static readonly DateTime DEFAULT_DATETIME_VALUE = DateTime.MinValue;
    static readonly Static<State> state = new(() => new State());

    /// <summary>Raised with false, and an empty table, when the cloud holds no readable copy.</summary>
    public static event Action<bool> OnProgressLoad
    {
        add => state.Value.progressLoaded.Add(value);
        remove => state.Value.progressLoaded.Remove(value);
    }

    public static event Action<bool> OnProgressSaved
    {
        add => state.Value.progressSaved.Add(value);
        remove => state.Value.progressSaved.Remove(value);
    }

    /// <summary>
    /// The flag comes first, so the permissions aren't queried before Connect has run.
    /// </summary>
    public static bool IsAuthenticated => state.Value.isInitialize
        && QzSocialGPGS.Instance.HasPermission(QzGooglePermission.DriveAppFolder)
        && QzSocialGPGS.Instance.HasPermission(QzGooglePermission.GamesLite);

    /// <summary>
    /// Turns true only after the OnProgressLoad handlers have returned, so a handler has to go by
    /// its argument instead.
    /// </summary>
    public static bool IsLoaded => state.Value.isLoaded;

    static Lock TableLock => state.Value.tableLock;

    static Dictionary<string, object?> GameProgress => state.Value.gameProgress;

    /// <summary>Signs the player in if necessary, and then loads the cloud copy.</summary>
    public static void Initialize()
    {
        // Once connected, a further call does nothing. After a failed sign-in the flag is still
        // false, so a later call can try again.
        if (state.Value.isInitialize)
            return;

        CallNative(METHOD_INIT);
        if (QzSocialGPGS.Instance.localUser.authenticated)
            Connect();
        else
            SignInAndInitialize();
    }

    public static void LoadGameProgress()
    {
        if (!IsAuthenticated)
            return;

        CustomDebug.Log("Load GameProgress");
        CallNative(METHOD_LOAD_GAME_PROGRESS);
    }

    public static void Save()
    {
        if (!IsAuthenticated)
            return;

        // The text is made under the lock, because a change to the dictionary while it is being
        // enumerated would break the serialization. The native call comes after the lock is
        // released.
        var json = WithTable(JsonConvert.SerializeObject);
        CustomDebug.Log("Save GameProgress " + json);
        CallNative(METHOD_SAVE_GAME_PROGRESS, json);
    }

    /// <summary>Deletes the cloud copy. The table stays as it is.</summary>
    public static void DeleteGameProgress()
    {
        if (!IsAuthenticated)
            return;

        CustomDebug.Log("Delete GameProgress");
        CallNative(METHOD_DELETE_GAME_PROGRESS);
    }

    public static void SetBool(string key, bool value, bool saveServerImmediately) => SetValue(key, value, saveServerImmediately);

    public static void SetInt(string key, int value, bool saveServerImmediately) => SetValue(key, value, saveServerImmediately);

    public static void SetFloat(string key, float value, bool saveServerImmediately) => SetValue(key, value, saveServerImmediately);

    /// <summary>A fraction comes back from the cloud with the precision of a float.</summary>
    public static void SetDouble(string key, double value, bool saveServerImmediately) => SetValue(key, value, saveServerImmediately);

    public static void SetDateTime(string key, DateTime value, bool saveServerImmediately) => SetValue(key, value, saveServerImmediately);

    public static void SetString(string key, string value, bool saveServerImmediately) => SetValue(key, value, saveServerImmediately);

    /// <summary>
    /// The typed getters rely on GetValue's conversion: a stored 2.6 read as an int gives 3, since
    /// Convert rounds. A missing key, a stored null or a text under the key gives the default, but
    /// a number too large for the wanted type throws an OverflowException.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue) => GetValue(key, defaultValue);

    public static int GetInt(string key, int defaultValue) => GetValue(key, defaultValue);

    public static float GetFloat(string key, float defaultValue) => GetValue(key, defaultValue);

    public static double GetDouble(string key, double defaultValue) => GetValue(key, defaultValue);

    public static DateTime GetDateTime(string key) => GetValue(key, DEFAULT_DATETIME_VALUE);

    public static DateTime GetDateTime(string key, DateTime defaultValue) => GetValue(key, defaultValue);

    public static string GetString(string key, string defaultValue = DEFAULT_STRING_VALUE) => GetValue(key, defaultValue);

    public static bool HasKey(string key) => WithTable(table => table.ContainsKey(key));

    /// <summary>Saves at once if the key was there.</summary>
    public static void DeleteKey(string key)
    {
        if (WithTable(table => table.Remove(key)))
            Save();
    }

    /// <summary>Saves at once if any key was there.</summary>
    public static void DeleteAll()
    {
        // The empty table is in place before Save, which therefore uploads an empty copy. The
        // count is that of the former table.
        if (ReplaceTable([]).Count > 0)
            Save();
    }

    static void CallNative(string method, params object?[] args) => (state.Value.native ??= Platform.Find(NativeClassName)).Call(method, args);

    static void Connect()
    {
        CustomDebug.Log("QzSavedGamesGPGS Initialized");
        // Must precede LoadGameProgress, which returns without loading while IsAuthenticated is
        // false. The callbacks are also registered before it, so that the answer has a receiver.
        state.Value.isInitialize = true;
        CallNative(METHOD_SET_CALLBACKS,
            QzAndroidJavaCallback.ProxyCallback(GameProgressSaved, QzAndroidJavaCallback.AtOnce),
            QzAndroidJavaCallback.ProxyCallback(JSONGameProgressLoaded, QzAndroidJavaCallback.AtOnce));
        LoadGameProgress();
    }

    static void SignInAndInitialize()
    {
        CustomDebug.Log("Try Authenticate for Initialize QzSavedGamesGPGS");
        // On success Initialize runs again from the start, and now finds the player signed in and
        // connects.
        QzLocalUserGPGS.Instance.Authenticate(success =>
        {
            if (success)
                Initialize();
        });
    }

    public static void SetValue(string key, object value, bool saveServerImmediately)
    {
        // Replaces an earlier value of the key, whatever its type was. The lock ends before Save,
        // which takes it again for itself.
        lock (TableLock)
            GameProgress[key] = value;
        if (saveServerImmediately)
            Save();
    }

    /// <summary>Numbers, flags and dates are converted to the wanted type; a text is returned only as a text.</summary>
    public static T GetValue<T>(string key, T defaultValue) => WithTable(table => table.GetValueOrDefault(key)) switch
    {
        T value => value,
        ValueType other => (T)Convert.ChangeType(other, typeof(T), CultureInfo.InvariantCulture),
        _ => defaultValue,
    };

    static T WithTable<T>(Func<Dictionary<string, object?>, T> use)
    {
        // The table is looked up inside the lock, since a load may swap it while a caller waits.
        // The function must not keep the table or do slow work, as other readers and writers are
        // held up until it returns.
        lock (TableLock)
            return use(GameProgress);
    }

    /// <summary>Returns the former table.</summary>
    static Dictionary<string, object?> ReplaceTable(Dictionary<string, object?> table) => WithTable(former =>
    {
        state.Value.gameProgress = table;
        return former;
    });

    static void JSONGameProgressLoaded(string? json)
    {
        CustomDebug.Log("JSONGameProgressLoaded " + json);
        var loaded = NativeJson.ReadObject<Dictionary<string, object?>>(json);
        // False while the table is swapped and the handlers run. If a handler throws, it stays
        // false.
        state.Value.isLoaded = false;
        ReplaceTable(loaded ?? []);
        state.Value.progressLoaded.Handlers?.Invoke(loaded is not null);
        state.Value.isLoaded = loaded is not null;
    }

    static void GameProgressSaved(bool success)
    {
        CustomDebug.Log("GameProgressSaved " + success);
        if (!success)
        {
            // The cloud copy takes precedence over the local changes that couldn't be saved. The
            // load is requested before the handlers hear of the failure, and without the
            // permissions it isn't sent, which leaves IsLoaded false.
            state.Value.isLoaded = false;
            LoadGameProgress();
        }

        state.Value.progressSaved.Handlers?.Invoke(success);
    }

    sealed class State
    {
        internal readonly Lock tableLock = new();
        internal Dictionary<string, object?> gameProgress = [];
        internal IPlatformClass? native;
        internal readonly Subscribers<Action<bool>> progressLoaded = new();
        internal readonly Subscribers<Action<bool>> progressSaved = new();
        /// <summary>
        /// Volatile, because the platform's thread can write these flags while others read them
        /// without the lock.
        /// </summary>
        internal volatile bool isInitialize;
        internal volatile bool isLoaded;
    }
}
