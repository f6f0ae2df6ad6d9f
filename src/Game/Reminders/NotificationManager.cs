using Engine.Localization;
using Engine.Platform;
using Modules.Saving;
using Modules.Singletons;
using Quenlith.Services;

namespace Quenlith;

/// <summary>
/// Plans reminders whenever the game goes to the background or quits, and cancels them when it is back: one a day for a week,
/// and one for when all lives have returned. All times are local.
/// </summary>
public class NotificationManager : SingletonComponent<NotificationManager>, IInitializable
{
    const int MaxNotificationHour = 22;
    const int MinNotificationHour = 10;
    const int HoursInDay = 24;
    const int DayInWeek = 7;

    /// <summary>A reminder that is due sooner than this is dropped.</summary>
    public double minSecondsForNotification;

    public double minHoursBetweenNotifications;
    public NotificationInfo dailyStory = new();
    public NotificationInfo livesRefill = new();

    bool isEnableNotification = true;

    public enum NotificationType
    {
        DailyStartStory = 0,
        RefillLives = 1,
    }

    /// <summary>One kind of reminder.</summary>
    public class NotificationInfo
    {
        /// <summary>The minimum hours between scheduling and showing it.</summary>
        public int minSpanHours;

        /// <summary>The key under which it is scheduled and cancelled.</summary>
        public string saveKey = "";

        public string localizationKey = "";
    }

    public bool IsEnableNotification
    {
        get => isEnableNotification;
        set
        {
            if (isEnableNotification == value)
                return;

            isEnableNotification = value;
            CustomPlayerPrefs.SetBool(GamePreferences.IsEnableNotification, value, true);
        }
    }

    /// <summary>When the reminder that was scheduled last is due.</summary>
    public DateTime LastRegisteredNotificationDate
    {
        get => CustomPlayerPrefs.GetDateTime(GamePreferences.LastRegisteredNotificationDate);
        set => CustomPlayerPrefs.SetDateTime(GamePreferences.LastRegisteredNotificationDate, value, false);
    }

    /// <summary>A game that is closed during start-up plans nothing: it knows neither the switch nor the lives.</summary>
    bool IsInitialized { get; set; }

    public void Initialize()
    {
        QzNotificationManager.Init();
        CancelAllLocalNotifications();
        isEnableNotification = CustomPlayerPrefs.GetBool(GamePreferences.IsEnableNotification, true);
        IsInitialized = true;
    }

    public void RegisterAllLocalNotifications()
    {
        var first = Clock.Now.Date.AddHours(MinNotificationHour);
        if (first < Clock.ProtectedNow)
            first = first.AddDays(1);
        for (var day = 0; day < DayInWeek; day++)
            Register(dailyStory, first.AddDays(day));

        var refillTime = LivesManager.Instance.RefillAllLivesTime;
        if (refillTime > TimeSpan.Zero)
            Register(livesRefill, Clock.ProtectedNow + refillTime);
    }

    public void RegisterLocalNotification(string notificationKey, string text, DateTime date, int minSpanHours)
    {
        var target = VerifyDate(date, minSpanHours);
        if (!CanRegister(target))
            return;

        QzNotificationManager.ScheduleLocalNotification(notificationKey, text, Application.Name, text, target, daysRepeat: 1);
        LastRegisteredNotificationDate = target;
    }

    public void CancelAllLocalNotifications()
    {
        foreach (var type in Enum.GetValues<NotificationType>())
            ClearAllNotification(type);
    }

    public void ClearAllNotification(NotificationType type) => UnregisterLocalNotification(ChoseKeyString(type));

    public void UnregisterLocalNotification(string notificationKey) => QzNotificationManager.CancelAllLocalNotification(notificationKey);

    public string ChoseKeyString(NotificationType type) => type switch
    {
        NotificationType.DailyStartStory => dailyStory.saveKey,
        NotificationType.RefillLives => livesRefill.saveKey,
        _ => "",
    };

    /// <summary>The date, but no sooner than the given hours from now.</summary>
    public DateTime VerifyTimeSpan(DateTime date, int minHours)
    {
        var earliest = Clock.Now.AddHours(minHours);
        return date > earliest ? date : earliest;
    }

    /// <summary>Moves a time away from now, away from the last reminder, and then out of the night.</summary>
    public DateTime VerifyDate(DateTime nextNotificationTime, int minSpanHours)
    {
        var date = VerifyTimeSpan(nextNotificationTime, minSpanHours);
        var last = LastRegisteredNotificationDate;
        if (Math.Abs((date - last).TotalHours) < minHoursBetweenNotifications)
            date = last.AddHours(minHoursBetweenNotifications);

        return date.Hour switch
        {
            < MinNotificationHour => date.AddHours(MinNotificationHour - date.Hour),
            > MaxNotificationHour => date.AddHours(HoursInDay + MinNotificationHour - date.Hour),
            _ => date,
        };
    }

    public bool CanRegister(DateTime targetNotificationTime) => (targetNotificationTime - Clock.Now).TotalSeconds > minSecondsForNotification;

    protected override void OnEnabled() => ApplicationManager.Instance.OnApplicationEnteredBackground += Replan;

    protected override void OnDisabled() => ApplicationManager.InstanceIfExist?.OnApplicationEnteredBackground -= Replan;

    protected override void OnQuit() => Replan(isInBackground: true);

    /// <summary>Starts from an empty plan, since a game that quits while minimised plans twice.</summary>
    void Replan(bool isInBackground)
    {
        if (!IsInitialized)
            return;

        CancelAllLocalNotifications();
        if (isInBackground && isEnableNotification)
            RegisterAllLocalNotifications();
    }

    void Register(NotificationInfo kind, DateTime date) =>
        RegisterLocalNotification(kind.saveKey, Texts.Find(kind.localizationKey) ?? kind.localizationKey, date, kind.minSpanHours);
}
