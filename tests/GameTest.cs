using Engine;
using Engine.Platform;

namespace Tests;

/// <summary>
/// Starts as a new player and leaves nothing to other tests. What is logged is kept, and the user's folder is there for as long
/// as the test runs. The clocks follow the frames from a fixed date on, and the random seed is fixed, so each run is the same.
/// </summary>
public abstract class GameTest : IDisposable
{
    /// <summary>Far longer than anything in the background takes, also on a busy machine.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    /// <summary>What the clocks show when a test begins.</summary>
    internal static readonly DateTime FirstDay = new(2030, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    protected readonly LogRecorder log = new();
    protected readonly string folder = Directory.CreateTempSubdirectory("quenlith-test-").FullName;

    DateTime startTime = FirstDay;

    protected GameTest() => Begin();

    public virtual void Dispose()
    {
        log.Dispose();
        StaticState.Reset();
        DeleteFolder(folder);
        GC.SuppressFinalize(this);
    }

    /// <summary>Everything but what the player has saved and the device's time begins anew.</summary>
    protected void Restart()
    {
        startTime = Clock.UtcNow;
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

    /// <summary>Waits in real time for work on other threads. The condition may step the game.</summary>
    protected static void WaitForBackground(Func<bool> condition) =>
        Assert.True(SpinWait.SpinUntil(condition, patience), $"It has not happened within {patience.TotalMinutes} minutes.");

    /// <summary>Something in the background may still write into the folder or clear it.</summary>
    protected static void DeleteFolder(string folder) => WaitForBackground(() =>
    {
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        catch (IOException)
        {
        }

        return !Directory.Exists(folder);
    });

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
        Clock.FollowFrames(startTime);
        Chance.SetSeed(1);
        Application.IsDebug = true;
        Application.UserFolder = folder;
        Application.IsUserFolderTemporary = true;
        Prepare();
    }
}
