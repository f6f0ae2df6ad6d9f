using Engine;
using Engine.Platform;

namespace Tests;

/// <summary>
/// Starts as a new player and leaves nothing to other tests. What is logged is kept, and the user's folder is there for as long
/// as the test runs.
/// </summary>
public abstract class GameTest : IDisposable
{
    protected readonly LogRecorder log = new();
    protected readonly string folder = Directory.CreateTempSubdirectory("quenlith-test-").FullName;

    protected GameTest() => Begin();

    public virtual void Dispose()
    {
        log.Dispose();
        StaticState.Reset();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Everything but what the player has saved begins anew.</summary>
    protected void Restart()
    {
        StaticState.Reset();
        Begin();
    }

    /// <summary>What has to be there at every start. The first one comes before the constructor.</summary>
    protected virtual void Prepare() { }

    protected static void Step(int frames = 1, float seconds = GameLoop.StepSeconds)
    {
        for (var i = 0; i < frames; i++)
            GameLoop.Step(seconds);
    }

    /// <summary>As many frames as these seconds take.</summary>
    protected static void Pass(float seconds) => Step((int)MathF.Round(seconds / GameLoop.StepSeconds));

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

    /// <summary>Without a reset, which would undo what fields of derived classes have made.</summary>
    void Begin()
    {
        Application.IsDebug = true;
        Application.UserFolder = folder;
        Application.IsUserFolderTemporary = true;
        // A test that only draws may have left those of another folder open.
        Preferences.Current = new Preferences(Path.Combine(folder, "preferences"));
        Prepare();
    }
}
