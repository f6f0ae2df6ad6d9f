using Engine;
using Modules.Saving;

namespace Quenlith.Tests.Flow;

public class GameManagerTest : StartedGameTest
{
    string[] SessionsTold() =>
        [.. platform.calls.Where(call => call.Arguments is ["game_exit", ..]).Select(call => (string)call.Arguments[1]!)];

    [Fact]
    public void TheGameStandsStillAsLongAsAnybodyWantsIt()
    {
        Pass(StartTime);
        var manager = GameManager.Instance;
        object one = new(), other = new();
        manager.PauseGame(true, one);
        manager.PauseGame(true, other);
        manager.PauseGame(true, other);
        manager.PauseGame(false, other);
        Assert.Equal((true, 0), (manager.IsGamePaused, Time.Scale));

        GameLoop.SetPaused(true);
        manager.PauseGame(false, one);
        Assert.True(manager.IsGamePaused);
        GameLoop.SetPaused(false);
        Assert.Equal((false, 1), (manager.IsGamePaused, Time.Scale));
    }

    [Fact]
    public void MinimisingAndClosingEndTheSessionAndKeepWhatWasReached()
    {
        Pass(StartTime);
        StatisticsManager.Instance.AddSoftCurrency(3);
        var (stars, lives) = (StatisticsManager.Instance.SoftCurrency, StatisticsManager.Instance.CurrentLivesCount);

        GameLoop.SetPaused(true);
        GameLoop.SetPaused(false);
        GameLoop.Quit();

        // The first session begins with the game's managers, a moment after the start.
        Assert.Equal([EventOf(isPaused: 1, seconds: 6), EventOf(isPaused: 0, seconds: 0)], SessionsTold());
        Restart();
        Assert.Equal(stars, CustomPlayerPrefs.GetInt("soft_currency_count"));
        Assert.DoesNotContain(log.Entries, entry => entry.Level == LogLevel.Error);

        string EventOf(int isPaused, int seconds) =>
            $$"""{"session_length":{{seconds}},"lvl_nm":0,"is_paused":{{isPaused}},"vitality":{{lives}}}""";
    }

    [Fact]
    public void AWindowThatIsClosedWhileTheGameStartsDoesNoHarm()
    {
        for (var frames = 0; frames < 30; frames += 3)
        {
            Restart();
            for (var i = 0; i < frames; i++)
                GameLoop.Step();
            GameLoop.SetPaused(true);
            GameLoop.SetPaused(false);
            GameLoop.Quit();
        }

        Assert.DoesNotContain(log.Entries, entry => entry.Level >= LogLevel.Warning);
    }
}
