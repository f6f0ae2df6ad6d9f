using Desktop;
using Desktop.Starting;
using Tests;

namespace Bench.Starting;

/// <summary>Times fresh processes on one display, from their start until a milestone is on the screen.</summary>
sealed class StartTimer : IDisposable
{
    internal const int Width = 540;
    internal const int Height = 960;

    readonly VirtualDisplay? display = VirtualDisplay.HasRealDisplay ? null : VirtualDisplay.Start(Width, Height, "-noreset");
    readonly DirectoryInfo scratch = Directory.CreateTempSubdirectory("quenlith-bench-");

    /// <summary>An empty folder, which is deleted with the timer.</summary>
    internal string NewFolder() => scratch.CreateSubdirectory(Path.GetRandomFileName()).FullName;

    internal double TimeEmptyWindow()
    {
        using var window = TracedProcess.Start(display?.Name, typeof(EmptyWindow).Assembly.Location, EmptyWindow.Option);
        return window.Await(StartTrace.FirstPicture).TotalSeconds;
    }

    /// <summary>Starts the game that lies in a folder, by default the one beside the bench.</summary>
    internal TracedProcess StartGame(string profile, string? folder = null) =>
        TracedProcess.StartGame(display?.Name, folder ?? AppContext.BaseDirectory, Width, Height, profile);

    /// <summary>Seconds until the first picture, for a new player.</summary>
    internal double TimeFirstPicture(string? folder = null)
    {
        using var game = StartGame(NewFolder(), folder);
        return game.Await(StartTrace.FirstPicture).TotalSeconds;
    }

    public void Dispose()
    {
        display?.Dispose();
        scratch.Delete(recursive: true);
    }
}
