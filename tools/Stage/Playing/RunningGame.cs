using System.Collections.Concurrent;
using Desktop;
using Engine;
using Engine.Platform;

namespace Stage;

/// <summary>The game under test, stepped frame by frame. A logged error fails the current script line.</summary>
sealed class RunningGame : IDisposable
{
    /// <summary>The default timeout of a wait, in seconds of game time.</summary>
    internal const float Patience = 20;

    readonly ConcurrentQueue<LogEntry> errors = [];
    readonly HashSet<string> seenScenes = [];
    readonly PlayOptions options;
    readonly OffscreenRenderer? renderer;
    readonly SoundRecorder? recorder;
    readonly string profile;
    readonly DataFolderLock? profileLock;

    /// <summary>Runs one frame.</summary>
    readonly Action runFrame = () => GameLoop.Step();

    /// <summary>When a game without a profile begins, so that it is the same on any day.</summary>
    internal static readonly DateTime FirstDay = new(2030, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>What the device's clock showed when the game was last closed.</summary>
    DateTime deviceTime;
    bool hasRun;
    bool isMinimised;

    internal RunningGame(PlayOptions options, OffscreenRenderer? renderer)
    {
        this.options = options;
        this.renderer = renderer;
        recorder = options.Sound is { } file ? new SoundRecorder(file) : null;
        deviceTime = options.Profile is null ? FirstDay : DateTime.UtcNow;
        profile = options.Profile ?? Directory.CreateTempSubdirectory("quenlith-").FullName;
        profileLock = DataFolderLock.TryTake(profile) ?? throw new ScriptException($"Another game is running with the profile {profile}.");
        Log.Written += OnLogged;
    }

    /// <summary>Follows a game that the real program runs in this process. It can't be started again.</summary>
    internal RunningGame(Action awaitFrame)
    {
        options = new PlayOptions();
        profile = Application.UserFolder;
        runFrame = awaitFrame;
        Log.Written += OnLogged;
    }

    /// <summary>Raised after each frame that logged no error.</summary>
    internal event Action? Stepped;

    /// <summary>Errors whose text starts with one of these do not count.</summary>
    internal string[] ExpectedErrors { get; set; } = [];

    /// <summary>Starts or restarts the game with its stored data. The random seed is fixed, so scripts are reproducible.</summary>
    internal void Start()
    {
        if (hasRun)
            deviceTime = Clock.UtcNow;
        hasRun = true;
        isMinimised = false;
        StaticState.Reset();
        Clock.FollowFrames(deviceTime);
        Chance.SetSeed(1);
        Application.UserFolder = profile;
        Application.IsUserFolderTemporary = options.Profile is null;
        Application.IsDebug = true;
        seenScenes.Clear();
        Scenes.WhenLoaded += scene => seenScenes.Add(scene.Name);
        renderer?.Attach();
        try
        {
            if (options.Gallery is { } scene)
                Launch.Scene(scene);
            else if (options.Story is [var story, ..])
                Launch.Story(story, options.Story.ElementAtOrDefault(1));
            else
                Launch.Game();
            if (options.HasCheats)
                Quenlith.CheatConsole.Install();
        }
        catch (ArgumentException exception)
        {
            throw new ScriptException(exception.Message);
        }

        recorder?.Attach();
        FailOnError();
    }

    /// <summary>Plays one frame.</summary>
    internal void Step()
    {
        if (GameLoop.IsQuitting)
            throw new ScriptException("the game has been closed.");

        if (isMinimised)
            Clock.Advance(TimeSpan.FromSeconds(GameLoop.StepSeconds));
        else
            runFrame();
        recorder?.RecordFrame();
        FailOnError();
        Stepped?.Invoke();
    }

    /// <summary>As in the window, a minimised game runs no frames: only the clocks go on.</summary>
    internal void SetMinimised(bool minimised)
    {
        if (isMinimised == minimised)
            return;

        isMinimised = minimised;
        GameLoop.SetFocus(!minimised);
        GameLoop.SetPaused(minimised);
        FailOnError();
    }

    internal void Pass(float seconds)
    {
        for (var left = MathF.Round(seconds / GameLoop.StepSeconds); left > 0; left--)
            Step();
    }

    /// <summary>Plays frames until the condition holds; fails with the message after the timeout.</summary>
    internal void Await(Func<bool> condition, Func<string> failure, float timeout = Patience)
    {
        for (var time = 0f; !condition(); time += GameLoop.StepSeconds)
            if (time < timeout)
                Step();
            else
                throw new ScriptException(failure());
    }

    /// <summary>Whether the scene has been loaded since the start and is unloaded now.</summary>
    internal bool HasLost(string scene) => seenScenes.Contains(scene) && !Scenes.IsLoaded(scene);

    /// <summary>Quits the game cleanly, unless it has already quit.</summary>
    internal void Close()
    {
        GameLoop.Quit();
        FailOnError();
    }

    public void Dispose()
    {
        Log.Written -= OnLogged;
        if (profileLock is null)
            return;

        profileLock.Dispose();
        recorder?.Dispose();
        if (options.Profile is null)
            Directory.Delete(profile, recursive: true);
    }

    static string ThrownAt(Exception? exception) => exception?.StackTrace is { } trace ? Environment.NewLine + trace : "";

    void OnLogged(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error && !ExpectedErrors.Any(start => entry.Text.StartsWith(start, StringComparison.Ordinal)))
            errors.Enqueue(entry);
    }

    void FailOnError()
    {
        if (errors.TryDequeue(out var error))
            throw new ScriptException($"the game logged an error: {error.Text}{ThrownAt(error.Exception)}");
    }
}
