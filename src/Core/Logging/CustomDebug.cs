using System.Globalization;
using Engine.Platform;

namespace Modules.Logging;

/// <summary>The log of the game's own code. It writes in debug builds only.</summary>
public static class CustomDebug
{
    public static bool Enable => Application.IsDebug;

    /// <summary>The context is the object that the entry is about.</summary>
    public static void Log(object? message, object? context = null)
    {
        if (Enable)
            Engine.Log.Info(TextOf(message), context);
    }

    public static void LogWarning(object? message, object? context = null)
    {
        if (Enable)
            Engine.Log.Warning(TextOf(message), context);
    }

    public static void LogError(object? message, object? context = null)
    {
        if (Enable)
            Engine.Log.Error(TextOf(message), context);
    }

    public static void LogFormat(string format, params object?[] args)
    {
        if (Enable)
            Engine.Log.Info(string.Format(CultureInfo.InvariantCulture, format, args));
    }

    public static void LogWarningFormat(string format, params object?[] args)
    {
        if (Enable)
            Engine.Log.Warning(string.Format(CultureInfo.InvariantCulture, format, args));
    }

    public static void LogErrorFormat(string format, params object?[] args)
    {
        if (Enable)
            Engine.Log.Error(string.Format(CultureInfo.InvariantCulture, format, args));
    }

    static string TextOf(object? message) => Convert.ToString(message, CultureInfo.InvariantCulture) ?? "";
}
