using Engine;
using Engine.Platform;

namespace Modules.Match3.Tests;

/// <summary>A test with the module's assets at hand, preferences of its own, and the log in its hands.</summary>
public abstract class Match3Test : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("match3-").FullName;

    protected Match3Test()
    {
        StaticState.Reset();
        Application.IsDebug = true;
        Application.UserFolder = folder;
        Match3Assets.Register();
        new SceneObject("Levels").Add<Match3LevelsManager>();
        Log = new LogRecorder();
    }

    protected LogRecorder Log { get; }

    protected static Match3LevelsManager Levels => Match3LevelsManager.Instance;

    public void Dispose()
    {
        Log.Dispose();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
