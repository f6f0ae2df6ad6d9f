using Engine;
using Engine.Platform;

namespace Quenlith.Tests;

/// <summary>Starts as a new player with a profile of their own, which restarts leave as it is.</summary>
public abstract class ProfileTest : IDisposable
{
    protected readonly LogRecorder log = new();
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    protected ProfileTest() => Restart();

    public virtual void Dispose()
    {
        log.Dispose();
        StaticState.Reset();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Everything but the profile begins anew.</summary>
    protected void Restart()
    {
        StaticState.Reset();
        Application.IsDebug = true;
        Application.UserFolder = folder;
        Prepare();
    }

    /// <summary>What has to be there at every start.</summary>
    protected virtual void Prepare() { }

    protected static void Pass(float seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
            GameLoop.Step();
    }
}
