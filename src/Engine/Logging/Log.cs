using Engine.Platform;

namespace Engine;

/// <summary>The thread-safe log. Entries go to standard error and to all subscribers.</summary>
public static class Log
{
    /// <summary>Raised for every entry, on the thread that wrote it. Subscriptions survive a reset of the static state.</summary>
    public static event Action<LogEntry>? Written;

    /// <summary>Where entries are printed; <see cref="TextWriter.Null"/> for nowhere.</summary>
    public static TextWriter Output { get; set; } = Console.Error;

    /// <summary>Written in debug builds only, or when debugging was switched on at launch.</summary>
    public static void Debug(string text, object? subject = null)
    {
        if (Application.IsDebug)
            Write(new LogEntry(LogLevel.Debug, text, subject));
    }

    public static void Info(string text, object? subject = null) => Write(new LogEntry(LogLevel.Info, text, subject));

    public static void Warning(string text, object? subject = null) => Write(new LogEntry(LogLevel.Warning, text, subject));

    public static void Error(string text, object? subject = null) => Write(new LogEntry(LogLevel.Error, text, subject));

    /// <summary>Logs a caught exception; <paramref name="where"/> names the hook, routine or file that it came from.</summary>
    public static void Exception(Exception exception, string where, object? subject = null) =>
        Write(new LogEntry(LogLevel.Error, $"{where}: {exception.Message}", subject, exception));

    static void Write(LogEntry entry)
    {
        Print(entry.ToString());
        foreach (var listener in Delegate.EnumerateInvocationList(Written))
            try
            {
                listener(entry);
            }
            catch (Exception exception)
            {
                Print($"A listener of the log: {exception}");
            }
    }

    /// <summary>The output may be a file on a full disk or a closed pipe. That must not end the game.</summary>
    static void Print(string text)
    {
        try
        {
            Output.WriteLine(text);
        }
        catch (Exception exception) when (exception is IOException or ObjectDisposedException)
        {
        }
    }
}
