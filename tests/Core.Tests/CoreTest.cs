using Engine;
using Engine.Platform;

namespace Core.Tests;

/// <summary>Starts from a fresh game with its debug log on and a store of its own.</summary>
public abstract class CoreTest : IDisposable
{
    protected readonly LogRecorder log = new();
    protected readonly string folder = Directory.CreateTempSubdirectory().FullName;

    protected CoreTest()
    {
        StaticState.Reset();
        Application.IsDebug = true;
        Application.UserFolder = folder;
    }

    public void Dispose()
    {
        log.Dispose();
        StaticState.Reset();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static void Step(int frames = 1, float seconds = GameLoop.StepSeconds)
    {
        for (var i = 0; i < frames; i++)
            GameLoop.Step(seconds);
    }
}
