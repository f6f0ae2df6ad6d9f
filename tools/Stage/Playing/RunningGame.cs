using System.Collections.Concurrent;
using Desktop;
using Engine;
using Engine.Platform;

namespace Stage;

/// <summary>The game that is played, moved on frame by frame. An error that it logs ends the line which is being played.</summary>
sealed class RunningGame : IDisposable
{
    readonly ConcurrentQueue<LogEntry> errors = [];
    readonly HashSet<string> seenScenes = [];
    readonly Options options;
    readonly Studio? studio;
    readonly string profile;

    internal RunningGame(Options options, Studio? studio)
    {
        (this.options, this.studio) = (options, studio);
        profile = options.Profile ?? Directory.CreateTempSubdirectory("quenlith-").FullName;
        Log.Written += Hear;
    }

    /// <summary>Starts it, also again after it was closed: it finds what it stored. A script does the same in every play.</summary>
    internal void Start()
    {
        StaticState.Reset();
        Chance.Repeat(1);
        Application.UserFolder = profile;
        Application.IsDebug = true;
        seenScenes.Clear();
        Scenes.WhenLoaded += scene => seenScenes.Add(scene.Name);
        studio?.Attach();
        try
        {
            if (options.Gallery is { } scene)
                Launch.Scene(scene);
            else
                Launch.Game();
        }
        catch (ArgumentException exception)
        {
            throw new ScriptException(exception.Message);
        }

        FailOnError();
    }

    /// <summary>Plays one frame.</summary>
    internal void Step()
    {
        if (GameLoop.IsQuitting)
            throw new ScriptException("the game has been closed.");

        GameLoop.Step();
        FailOnError();
    }

    internal void Pass(float seconds)
    {
        for (var left = MathF.Round(seconds / GameLoop.StepSeconds); left > 0; left--)
            Step();
    }

    /// <summary>The scene was loaded since the start, and isn't any more.</summary>
    internal bool HasLost(string scene) => seenScenes.Contains(scene) && !Scenes.IsLoaded(scene);

    /// <summary>Closes it in good order, if it hasn't closed itself.</summary>
    internal void Close()
    {
        GameLoop.Quit();
        FailOnError();
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        if (options.Profile is null)
            Directory.Delete(profile, recursive: true);
    }

    void Hear(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
            errors.Enqueue(entry);
    }

    void FailOnError()
    {
        if (errors.TryDequeue(out var error))
            throw new ScriptException($"the game logged an error: {error.Text}");
    }
}
