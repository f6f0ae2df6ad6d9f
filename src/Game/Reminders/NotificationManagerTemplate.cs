namespace Quenlith;

/// <summary>The two kinds of reminders, and the distances that they keep.</summary>
static class NotificationManagerTemplate
{
    internal static void Fill(NotificationManager manager)
    {
        manager.minSecondsForNotification = 60;
        manager.minHoursBetweenNotifications = 1;
        manager.dailyStory = new() { minSpanHours = 1, saveKey = "daily_story", localizationKey = "notification.daily_story" };
        manager.livesRefill = new() { minSpanHours = 0, saveKey = "lives_refill", localizationKey = "notification.lives_refill" };
    }
}
