namespace Modules.LocalNotifications;

/// <summary>Builds notifications that have a key, an id and a title. They repeat daily unless told otherwise. Not used by the game.</summary>
public sealed class NotificationDataBuilder
{
    readonly NotificationData data = new() { DaysRepeat = 1 };

    public NotificationDataBuilder SetKey(string? key) => Set(() => data.Key = key);

    public NotificationDataBuilder SetId(string? id) => Set(() => data.Id = id);

    public NotificationDataBuilder SetTitle(string? title) => Set(() => data.Title = title);

    public NotificationDataBuilder SetDescription(string? description) => Set(() => data.Description = description);

    public NotificationDataBuilder SetFireDate(DateTime fireDate) => Set(() => data.FireDate = fireDate);

    public NotificationDataBuilder SetDaysRepeat(int daysRepeat) => Set(() => data.DaysRepeat = daysRepeat);

    public NotificationDataBuilder SetCustomViewFactoryClassName(string? className) => Set(() => data.CustomViewFactoryClassName = className);

    /// <summary>A copy, which later calls of the builder don't change.</summary>
    public NotificationData Build()
    {
        ArgumentNullException.ThrowIfNull(data.Key, nameof(data.Key));
        ArgumentNullException.ThrowIfNull(data.Id, nameof(data.Id));
        ArgumentNullException.ThrowIfNull(data.Title, nameof(data.Title));
        return new NotificationData(data);
    }

    NotificationDataBuilder Set(Action assign)
    {
        assign();
        return this;
    }
}
