using System.Diagnostics;
using System.Globalization;
using Desktop;
using Engine;
using Engine.Platform;
using Microsoft.Xna.Framework.Graphics;
using Quenlith;

namespace Bench.Starting;

/// <summary>Times fresh processes until their first picture: an empty MonoGame window, and the game's loading screen.</summary>
static class FirstPictureBench
{
    /// <summary>Starts the bench as one of the timed processes.</summary>
    internal const string ChildOption = "--first-picture-of";

    const string EmptyWindow = "empty";
    const string GameWindow = "game";
    const int Width = 540;
    const int Height = 960;
    const int Rounds = 5;

    internal static void Run(Limits limits)
    {
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Empty: TimeChild(EmptyWindow), Game: TimeChild(GameWindow))).ToList();
        var empty = rounds.Min(round => round.Empty.Seconds);
        var game = rounds.Min(round => round.Game.Seconds);
        Console.WriteLine($"  empty window: {empty:0.00} s, {rounds.Min(round => round.Empty.CpuSeconds):0.00} s of CPU time");
        Console.WriteLine($"  game: {game:0.00} s, {rounds.Min(round => round.Game.CpuSeconds):0.00} s of CPU time");
        limits.AtMost(1.5, game / empty, "times as late as in an empty window");
    }

    /// <summary>Opens a window, and prints the real and the CPU seconds until its first picture. Starting a virtual display doesn't count.</summary>
    internal static void RunChild(string kind)
    {
        var displayClock = Stopwatch.StartNew();
        using var display = VirtualDisplay.Open();
        displayClock.Stop();

        var folder = Directory.CreateTempSubdirectory("quenlith-bench-");
        using var window = kind == EmptyWindow ? ShowEmpty() : ShowGame(folder.FullName);
        var now = DateTime.Now;
        using var process = Process.GetCurrentProcess();
        var elapsed = now - process.StartTime - displayClock.Elapsed;
        Console.WriteLine(FormattableString.Invariant($"{elapsed.TotalSeconds} {process.TotalProcessorTime.TotalSeconds}"));
        folder.Delete(recursive: true);
    }

    static (double Seconds, double CpuSeconds) TimeChild(string kind)
    {
        using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [ChildOption, kind]) { RedirectStandardOutput = true })!;
        var line = child.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"The {kind} window showed no picture.");
        child.WaitForExit();
        var times = Array.ConvertAll(line.Split(' '), time => double.Parse(time, CultureInfo.InvariantCulture));
        return (times[0], times[1]);
    }

    static Microsoft.Xna.Framework.Game ShowEmpty()
    {
        var window = new Microsoft.Xna.Framework.Game();
        _ = new Microsoft.Xna.Framework.GraphicsDeviceManager(window)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = Width,
            PreferredBackBufferHeight = Height,
        };
        window.RunOneFrame();
        return window;
    }

    static MainWindow ShowGame(string userFolder)
    {
        Log.Output = TextWriter.Null;
        Application.UserFolder = userFolder;
        var window = new MainWindow(Width, Height);
        Launch.Game();
        while (!Scenes.IsLoaded(ScenesNames.LoaderScene))
            window.RunOneFrame();
        return window;
    }
}
