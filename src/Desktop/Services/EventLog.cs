using Engine;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of all services that count events: a file that tells what was counted since the start, a line each.</summary>
sealed class EventLog : IPlatformClass
{
    readonly string file;

    internal EventLog(string file)
    {
        this.file = file;
        Try(() => File.Delete(file));
    }

    public object? Call(string methodName, object?[] args)
    {
        var line = (methodName, args) switch
        {
            ("QzFirebaseLogEvent", [string name]) => name,
            ("QzFirebaseLogEventInt", [string name, int value]) => $"{name} {value}",
            ("QzFirebaseLogEventParams", [string name, string values]) => $"{name} {values}",
            ("QzAppsflyerLogRichEvent", [string name, int, var keys, var values]) => $"{name} {Pairs(keys as string[], values as string[])}",
            _ => throw new MissingMethodException(nameof(EventLog), methodName),
        };
        Try(() => File.AppendAllText(file, line + "\n"));
        return null;
    }

    public object? Get(string fieldName) => throw new MissingFieldException(nameof(EventLog), fieldName);

    static string Pairs(string[]? keys, string[]? values) => string.Join(" ", (keys ?? []).Zip(values ?? [], (key, value) => $"{key}={value}"));

    /// <summary>An event that can't be written is no reason to disturb the player.</summary>
    void Try(Action action)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            action();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be written: {exception.Message}");
        }
    }
}
