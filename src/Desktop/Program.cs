using System.Runtime.InteropServices;
using Desktop;
using Desktop.Starting;
using Engine;
using Engine.Platform;
using Quenlith;
using Quenlith.Downloading;

Application.Name = "Quenlith";
if (Options.Read(args) is not { } options)
    return 1;
Application.IsDebug |= options.HasCheats;
if (options.Profile is { } profile)
    Application.UserFolder = profile;
if (options.Level is not null)
    Application.UserFolder = Path.Combine(Application.UserFolder, "level-trials");
const string NoDisplay = "There is no display to open a window on.";
if (options.Shot is null && !VirtualDisplay.HasRealDisplay)
    return Refuse(NoDisplay);

using var folderLock = DataFolderLock.TryTake(Application.UserFolder);
if (folderLock is null)
{
    // Started without arguments, as by a double click, the game may have no console to report to.
    if (args.Length == 0)
        _ = WindowLibrary.ShowMessageBox(WindowLibrary.InformationBox, Application.Name, "Quenlith is already running.", window: 0);
    return Refuse($"Quenlith is already running with the data in {Application.UserFolder}. Please close that copy first.");
}

if (options.NetworkMode is { } networkMode)
    Preferences.Current.SetString(Network.PreferenceKey, networkMode);
if (options.Server is { } server)
    Preferences.Current.SetString(ContentServer.PreferenceKey, server);

return options.Shot is null ? Play(options) : TakeShot(options, options.Shot);

static int Play(Options options)
{
    var opening = options.IsPlainGame ? Opening.TryCreate() : null;
    using var window = new MainWindow(options.Width, options.Height) { Opening = opening, Trace = options.TracesStart ? new StartTrace() : null };
    if (!WindowLibrary.HasDisplay)
        return Refuse(NoDisplay);
    if (opening is null && TryLaunch(options) is { } refusal)
        return Refuse(refusal);

    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseCleanly);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseCleanly);
    window.Run();
    return 0;

    void CloseCleanly(PosixSignalContext signal)
    {
        signal.Cancel = true;
        window.Close();
    }
}

static int TakeShot(Options options, string file)
{
    if (TryLaunch(options) is { } refusal)
        return Refuse(refusal);

    using var renderer = new OffscreenRenderer();
    for (var time = 0f; time < options.After; time += GameLoop.StepSeconds)
        GameLoop.Step();
    renderer.CaptureWindow(options.Width, options.Height).Save(file);
    return 0;
}

// Returns why the game cannot start with these options, or null when it has started.
static string? TryLaunch(Options options)
{
    try
    {
        if (options.Gallery is { } scene)
            Launch.Scene(scene);
        else if (options.Story is { } story)
            Launch.Story(story, options.StoryStart);
        else if (options.Level is { } level)
            Launch.Level(level, options.Seed, options.Trial);
        else
            Launch.Game();
    }
    catch (ArgumentException exception)
    {
        return exception.Message;
    }

    if (options.HasCheats)
        CheatConsole.Install();
    return null;
}

static int Refuse(string reason)
{
    Console.Error.WriteLine(reason);
    return 1;
}
