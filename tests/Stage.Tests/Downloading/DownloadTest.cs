using Engine.Platform;
using Modules.Match3.Data;
using Modules.Match3.Notation;
using Quenlith.Downloading;

namespace Stage.Tests.Downloading;

/// <summary>The download services without the rest of the game, and a server for them.</summary>
public abstract class DownloadTest : GameTest
{
    private protected readonly string served = Directory.CreateTempSubdirectory("quenlith-server-").FullName;
    private protected readonly TestServer server;
    private protected readonly Publisher publisher;

    private protected DownloadTest()
    {
        server = new TestServer(served);
        publisher = new Publisher(served, server.Url);
        Preferences.Current.SetString(ContentServer.PreferenceKey, server.Url);
        Preferences.Current.Save();
    }

    private protected static LevelDownloadManager Manager => LevelDownloadManager.Instance;

    public override void Dispose()
    {
        server.Dispose();
        DeleteFolder(served);
        base.Dispose();
    }

    protected override void Prepare() => Quenlith.Game.Register();

    /// <summary>A small level that is told from others by its moves.</summary>
    private protected static LevelData LevelWith(int moves) => LevelText.Read($"""
        moves {moves}
        colours red green blue yellow
        goal 6 red
        map
          + + + + + +
          . . . . . .
          . . . . . .
          . . . . . .
          . . . . . .
          . . . . . .
        """).Data;

    private protected static void StepUntil(Func<bool> condition) => WaitForBackground(() =>
    {
        if (condition())
            return true;

        Step();
        return false;
    });

    /// <summary>Runs one update to its end; gives the names of the files that it asked for.</summary>
    private protected List<string> Update()
    {
        server.Requests.Clear();
        Manager.TryDownloadUpdate();
        StepUntil(() => !Manager.IsDownloading());
        return [.. server.Requests.Select(request => Path.GetFileNameWithoutExtension(request.Path))];
    }
}
