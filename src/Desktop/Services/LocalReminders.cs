using System.Globalization;
using Engine.Platform;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>
/// The platform's side of <see cref="QzNotificationManager"/>: reminders are planned in a file, at most one a key and day, and
/// the minimised window shows those that are due. While the game is closed nothing is shown.
/// </summary>
sealed class LocalReminders : IPlatformClass
{
    internal const string FileName = "reminders.json";

    readonly UserFile file = new(FileName);

    /// <summary>The stand-in that the game was launched with; null in the gallery.</summary>
    internal static LocalReminders? Current => Platform.TryFind(Platform.NameOf(nameof(QzNotificationManager))) as LocalReminders;

    List<PlannedReminder> Planned => field ??= file.Read<List<PlannedReminder>>();

    public object? Call(string methodName, object?[] args)
    {
        switch (methodName, args)
        {
            case ("QzNotificationInit", []):
                break;

            // The last argument names a class for a custom view. No type is ever made from a name that was received.
            case ("QzNotificationScheduleLocalNotification", [string key, string, _, _, _, string title, int, var text, int, string date, int days, _]):
                var due = DateTime.ParseExact(date, "G", CultureInfo.InvariantCulture);
                Plan(new PlannedReminder { key = key, title = title, text = text as string ?? "", due = due, daysRepeat = days });
                Save();
                break;
            case ("QzNotificationCancelAllLocalNotificationWithKey", [string key]):
                if (Planned.RemoveAll(reminder => reminder.key == key) > 0)
                    Save();
                break;
            default:
                throw new MissingMethodException(nameof(QzNotificationManager), methodName);
        }

        return null;
    }

    /// <summary>Passes on the reminders whose time has come, one a key however many were missed, and plans their repeats.</summary>
    internal void ShowDue(Action<PlannedReminder> show)
    {
        var now = Clock.Now;
        var due = Planned.FindAll(reminder => reminder.due <= now);
        if (due.Count == 0)
            return;

        Planned.RemoveAll(due.Contains);
        foreach (var reminder in due.DistinctBy(reminder => reminder.key))
        {
            show(reminder);
            PlanRepeat(reminder, now);
        }

        Save();
    }

    /// <summary>Reminders change with each heart, in the middle of play. Lost ones are planned anew.</summary>
    void Save() => file.Write(Planned, waitsForDisk: false);

    void PlanRepeat(PlannedReminder reminder, DateTime now)
    {
        if (reminder.daysRepeat <= 0)
            return;

        while (reminder.due.Date <= now.Date)
            reminder.due = reminder.due.AddDays(reminder.daysRepeat);
        Plan(reminder);
    }

    void Plan(PlannedReminder reminder)
    {
        if (!Planned.Exists(other => other.key == reminder.key && other.due.Date == reminder.due.Date))
            Planned.Add(reminder);
    }
}
