/*
 * Schedules and cancels local notifications through the platform-side class. Init reads the look
 * from the settings once and keeps it in a shared value; each scheduling call then combines that
 * look with the notification's own data into one positional argument list.
 */
using System.Globalization;
using Engine;
using Modules.Colors;
using Modules.LocalNotifications;

namespace Quenlith.Services;

/// <summary>The platform's local notifications, shown while the game is in the background.</summary>
public abstract class QzNotificationManager : QzAndroidJavaSingletone<QzNotificationManager>
{
    const string MethodInit = "QzNotificationInit";
    const string MethodScheduleLocalNotification = "QzNotificationScheduleLocalNotification";
    const string MethodCancelAllLocalNotificationWithKey = "QzNotificationCancelAllLocalNotificationWithKey";

    /// <summary>
    /// The default has null names and zero for both colours.
    /// </summary>
    static readonly Static<Appearance> appearance = new(() => default);

    /// <summary>Reads the settings; notifications scheduled before this have no pictures and no colours.</summary>
    public static void Init()
    {
        var settings = QzNotificationSettings.Instance;
        // A missing picture gives a null name. Changing the settings later has no effect until
        // Init runs again.
        appearance.Value = new Appearance(settings.NotificationIconTexture?.Name, settings.ViewIconTexture?.Name,
            settings.ViewBackgroundTexture?.Name, settings.TitleColor.ToInt(), settings.DescriptionColor.ToInt());
        CallStatic(MethodInit);
    }

    /// <summary>
    /// Leaves the custom view class null; use the other overload to set one.
    /// </summary>
    public static void ScheduleLocalNotification(string notificationKey, string notificationId, string title, string description,
        DateTime fireDate, int daysRepeat) => ScheduleLocalNotification(new NotificationData
        {
            Key = notificationKey,
            Id = notificationId,
            Title = title,
            Description = description,
            FireDate = fireDate,
            DaysRepeat = daysRepeat,
        });

    public static void ScheduleLocalNotification(NotificationData data)
    {
        var look = appearance.Value;
        // Arguments are matched by position, with each colour right after its text, so the order
        // must stay as the platform's side reads it. The date crosses as text in the invariant
        // culture, whatever the device's language: month first, a 24-hour clock and whole seconds,
        // so 5 March at 2:07 pm starts with 03/05 and ends with 14:07:00. Fractions of a second
        // and the time zone are lost.
        CallStatic(MethodScheduleLocalNotification, data.Key, data.Id,
            look.NotificationIconTextureName, look.ViewIconTextureName, look.ViewBackgroundTextureName,
            data.Title, look.TitleColor, data.Description, look.DescriptionColor,
            data.FireDate.ToString("G", CultureInfo.InvariantCulture), data.DaysRepeat, data.CustomViewFactoryClassName);
    }

    public static void CancelAllLocalNotification(string notificationKey) => CallStatic(MethodCancelAllLocalNotificationWithKey, notificationKey);

    readonly record struct Appearance(
        string? NotificationIconTextureName, string? ViewIconTextureName, string? ViewBackgroundTextureName, int TitleColor, int DescriptionColor);
}
