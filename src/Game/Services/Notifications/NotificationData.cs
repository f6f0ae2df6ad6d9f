namespace Modules.LocalNotifications;

/// <summary>One local notification.</summary>
public sealed class NotificationData
{
    public NotificationData() { }

    public NotificationData(NotificationData other)
    {
        Key = other.Key;
        Id = other.Id;
        Title = other.Title;
        Description = other.Description;
        FireDate = other.FireDate;
        DaysRepeat = other.DaysRepeat;
        CustomViewFactoryClassName = other.CustomViewFactoryClassName;
    }

    /// <summary>Its group. Notifications are cancelled by key.</summary>
    public string? Key { get; set; }

    public string? Id { get; set; }

    public string? Title { get; set; }

    public string? Description { get; set; }

    public DateTime FireDate { get; set; }

    /// <summary>Days after which it comes again; 0 for never.</summary>
    public int DaysRepeat { get; set; }

    /// <summary>A class on the platform's side that builds its view, if any.</summary>
    public string? CustomViewFactoryClassName { get; set; }
}
