using Desktop.Services;
using Engine.Platform;
using Quenlith.Services;

namespace Desktop.Tests;

public class EventLogTest : GameTest
{
    string LogFile => Path.Combine(folder, EventLog.FileName);

    protected override void Prepare()
    {
        Clock.FollowFrames(new DateTime(2030, 3, 4, 12, 0, 0, DateTimeKind.Utc));
        DesktopPlatform.Register();
    }

    [Fact]
    public void EventsOfAllPlaysAreKeptOneALineUntilThePlayerRefuses()
    {
        QzFirebaseManager.LogEvent("game_exit", new Dictionary<string, object> { ["is_paused"] = 1 });
        Restart();
        QzAppsflyerManager.LogEvent("level_5", "x");
        QzFirebaseManager.SetUserConsent(false);
        QzAppsflyerManager.SetUserConsent(false);
        QzFirebaseManager.LogEvent("refused");
        QzAppsflyerManager.LogEvent("refused");

        Assert.Equal(
        [
            """{"time":"2030-03-04T12:00:00Z","service":"analytics","event":"game_exit","values":{"is_paused":1}}""",
            """{"time":"2030-03-04T12:00:00Z","service":"attribution","event":"level_5","values":{"af_param_1":"x"}}""",
        ], File.ReadAllLines(LogFile));
    }

    [Fact]
    public void TheOldestEventsGoWhenTheLogIsFull()
    {
        const int MaxBytes = 1000;
        var events = new EventLog(MaxBytes);
        for (var i = 0; i < 100; i++)
            events.Write("analytics", $"event_{i}");

        Assert.InRange(Directory.GetFiles(folder).Sum(file => new FileInfo(file).Length), MaxBytes / 2, 2 * MaxBytes);
        Assert.Contains("event_99", File.ReadLines(LogFile).Last());
    }
}
