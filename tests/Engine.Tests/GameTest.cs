namespace Engine.Tests;

/// <summary>Steps a game of its own, notes what its components report and keeps what is logged.</summary>
public abstract class GameTest : IDisposable
{
    protected readonly List<string> notes = [];
    protected readonly LogRecorder log = new();

    protected GameTest() => Witness.Note = notes.Add;

    public virtual void Dispose()
    {
        Witness.Note = null;
        log.Dispose();
        StaticState.Reset();
        GC.SuppressFinalize(this);
    }

    protected static void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            GameLoop.Step();
    }

    /// <summary>
    /// The bytes that a warm run leaves to collect. A collection in between spoils the count, so the best of a few runs holds.
    /// </summary>
    protected static long Allocated(Action run)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 5 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }

    /// <summary>The notes since the last call, on one line.</summary>
    protected string Notes()
    {
        var text = string.Join(" ", notes);
        notes.Clear();
        return text;
    }
}
