using System.Collections.Concurrent;

namespace Engine;

/// <summary>Records log entries instead of printing them until it is disposed, for tests and tools.</summary>
public sealed class LogRecorder : IDisposable
{
    readonly ConcurrentQueue<LogEntry> entries = [];

    readonly TextWriter output = Log.Output;

    public LogRecorder()
    {
        Log.Written += entries.Enqueue;
        Log.Output = TextWriter.Null;
    }

    public IReadOnlyCollection<LogEntry> Entries => entries;

    /// <summary>The texts of all entries of this level, oldest first.</summary>
    public string[] Texts(LogLevel level) => [.. entries.Where(entry => entry.Level == level).Select(entry => entry.Text)];

    public void Dispose()
    {
        Log.Written -= entries.Enqueue;
        Log.Output = output;
    }
}
