using System.Globalization;
using Engine;
using Engine.Platform;
using Modules.Json;

namespace Modules.Saving;

/// <summary>
/// The player's stored values. Changes are written to disk by <see cref="Save"/>, by a deletion, or by a setter that is asked to save
/// immediately.
/// </summary>
public static class CustomPlayerPrefs
{
    public const string DOUBLE_FORMAT_SPECIFIER = "G17";
    public const int DEFAULT_INT_VALUE = 0;
    public const int BOOL_TRUE_INT_VALUE = 1;
    public const int BOOL_FALSE_INT_VALUE = 0;
    public const float DEFAULT_FLOAT_VALUE = 0;
    public const double DEFAULT_DOUBLE_VALUE = 0;
    public static readonly string DEFAULT_STRING = "";
    public static readonly DateTime DEFAULT_DATE_TIME = DateTime.MinValue;

    static readonly Static<bool> isSaveDeferred = new(() => false);

    /// <summary>Whether the last changes could not be saved. They are tried again until they are.</summary>
    public static bool IsSaveFailing => Store.IsSaveFailing;

    static Preferences Store => Preferences.Current;

    public static void SetBool(string key, bool value, bool isSaveImmediately) =>
        SetInt(key, value ? BOOL_TRUE_INT_VALUE : BOOL_FALSE_INT_VALUE, isSaveImmediately);

    public static void SetInt(string key, int value, bool isSaveImmediately)
    {
        Store.SetInt(key, value);
        SaveIf(isSaveImmediately);
    }

    public static void SetFloat(string key, float value, bool isSaveImmediately)
    {
        Store.SetFloat(key, value);
        SaveIf(isSaveImmediately);
    }

    public static void SetDouble(string key, double value, bool isSaveImmediately) =>
        SetString(key, value.ToString(DOUBLE_FORMAT_SPECIFIER, CultureInfo.InvariantCulture), isSaveImmediately);

    /// <summary>Stores the time with its kind. A local time reads back as the same instant in another time zone.</summary>
    public static void SetDateTime(string key, DateTime value, bool isSaveImmediately) =>
        SetString(key, value.ToBinary().ToString(CultureInfo.InvariantCulture), isSaveImmediately);

    public static void SetString(string key, string? value, bool isSaveImmediately)
    {
        Store.SetString(key, value);
        SaveIf(isSaveImmediately);
    }

    /// <summary>Stores the member's name, so renumbering the enum keeps stored values.</summary>
    public static void SetEnumValue<T>(string key, T value, bool isSaveImmediately) where T : struct, Enum =>
        SetString(key, value.ToString(), isSaveImmediately);

    public static void SetObjectValue<T>(string key, T? value, bool saveImmediately) =>
        SetString(key, value is null ? "" : JsonConvert.SerializeObject(value), saveImmediately);

    public static bool GetBool(string key, bool defaultValue = false) =>
        GetInt(key, defaultValue ? BOOL_TRUE_INT_VALUE : BOOL_FALSE_INT_VALUE) == BOOL_TRUE_INT_VALUE;

    public static int GetInt(string key, int defaultValue = DEFAULT_INT_VALUE) => Store.GetInt(key, defaultValue);

    public static float GetFloat(string key, float defaultValue = DEFAULT_FLOAT_VALUE) => Store.GetFloat(key, defaultValue);

    public static double GetDouble(string key, double defaultValue = DEFAULT_DOUBLE_VALUE) =>
        double.TryParse(GetString(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static DateTime GetDateTime(string key) => GetDateTime(key, DEFAULT_DATE_TIME);

    public static DateTime GetDateTime(string key, DateTime defaultValue)
    {
        if (!long.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value))
            return defaultValue;

        try
        {
            return DateTime.FromBinary(value);
        }
        catch (ArgumentException)
        {
            return defaultValue;
        }
    }

    public static string GetString(string key) => GetString(key, DEFAULT_STRING);

    public static string GetString(string key, string defaultValue) => Store.GetString(key, defaultValue);

    public static T GetEnumValue<T>(string key, T defaultValue = default) where T : struct, Enum =>
        Enum.TryParse<T>(GetString(key), out var value) ? value : defaultValue;

    /// <summary>The stored object, or null when the key is absent or null was stored.</summary>
    public static T? GetObjectValue<T>(string key) =>
        GetString(key) is { Length: > 0 } text ? JsonConvert.DeserializeObject<T>(text) : default;

    public static bool HasKey(string key) => Store.HasKey(key);

    public static void DeleteKey(string key)
    {
        Store.DeleteKey(key);
        Save();
    }

    public static void DeleteAll()
    {
        Store.DeleteAll();
        Save();
    }

    /// <summary>Writes the store to disk; returns false if that failed.</summary>
    public static bool Save() => Store.Save();

    /// <summary>Makes the changes and saves once, so that a crash keeps all or none. Setters that save immediately wait for that save.</summary>
    public static void SaveTogether(Action changes)
    {
        var wasDeferred = isSaveDeferred.Value;
        isSaveDeferred.Value = true;
        try
        {
            changes();
        }
        finally
        {
            isSaveDeferred.Value = wasDeferred;
        }

        SaveIf(isSaveImmediately: true);
    }

    static void SaveIf(bool isSaveImmediately)
    {
        if (isSaveImmediately && !isSaveDeferred.Value)
            Save();
    }
}
