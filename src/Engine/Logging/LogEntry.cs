namespace Engine;

/// <summary>One entry of the log; the subject is the object that it is about.</summary>
public sealed record LogEntry(LogLevel Level, string Text, object? Subject = null, Exception? Exception = null)
{
    public override string ToString()
    {
        var subject = Subject is null ? "" : $" ({Subject})";
        var exception = Exception is null ? "" : Environment.NewLine + Exception;
        return $"{Level}: {Text}{subject}{exception}";
    }
}
