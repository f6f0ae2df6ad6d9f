using System.Globalization;
using Desktop.Services;
using Engine;
using Engine.Platform;
using Quenlith;

namespace Desktop.Tests;

public class RemindersTest : LaunchedGameTest
{
    [Theory]
    [InlineData(8, "Tue 10:00", "Tue 10:30")]
    [InlineData(11, "Wed 10:00", "Tue 11:30")]
    [InlineData(23, "Wed 10:00", "Wed 10:30")]
    public void MinimisingPlansAWeekAndTheReturnOfTheLivesOutsideTheNight(int hour, string firstDaily, string refill)
    {
        WaitUntil(monday.AddDays(1).AddHours(hour));
        Lives.DecrementLivesCount();
        GameLoop.SetPaused(true);

        var daily = Planned("daily_story");
        Assert.Equal(firstDaily, Describe(daily[0]));
        Assert.Equal(Enumerable.Range(0, 7).Select(day => daily[0].AddDays(day)), daily);
        Assert.Equal([refill], Planned("lives_refill").Select(Describe));

        GameLoop.SetPaused(false);
        Assert.Empty(Planned("daily_story").Concat(Planned("lives_refill")));
    }

    [Fact]
    public void QuittingPlansThemUnlessTheyAreSwitchedOffAndTheNextStartCancelsThem()
    {
        GameLoop.SetPaused(true);
        GameLoop.Quit();
        Assert.Equal((7, 0), (Planned("daily_story").Count, Planned("lives_refill").Count));

        KillAndLaunchAt(monday.AddHours(13));
        Assert.Empty(Planned("daily_story"));
        NotificationManager.Instance.IsEnableNotification = false;
        GameLoop.Quit();
        Assert.Empty(Planned("daily_story"));
    }

    [Fact]
    public void SpacingNeverPushesAReminderIntoTheNight()
    {
        var manager = NotificationManager.Instance;
        manager.LastRegisteredNotificationDate = monday.AddHours(22.25);
        Assert.Equal("Tue 10:15", Describe(manager.VerifyDate(monday.AddHours(22.5), minSpanHours: 0)));
    }

    [Fact]
    public void AMinimisedGameShowsOneReminderADay()
    {
        GameLoop.SetPaused(true);
        var shown = new List<DateTime>();
        for (var hour = 0; hour < 10 * 24; hour++)
        {
            Clock.Advance(TimeSpan.FromHours(1));
            LocalReminders.Current!.ShowDue(_ => shown.Add(Clock.Now));
        }

        Assert.Equal(Enumerable.Range(1, 10).Select(day => Describe(monday.AddDays(day).AddHours(10))), shown.Select(Describe));
    }

    static string Describe(DateTime time) => time.ToString("ddd HH:mm", CultureInfo.InvariantCulture);

    static List<DateTime> Planned(string key) =>
        [.. new UserFile(LocalReminders.FileName).Read<List<PlannedReminder>>().Where(entry => entry.key == key).Select(entry => entry.due)];
}
