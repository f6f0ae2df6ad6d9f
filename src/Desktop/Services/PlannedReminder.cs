namespace Desktop.Services;

/// <summary>One entry of the file in which reminders are planned.</summary>
sealed class PlannedReminder
{
    public string key = "";
    public string title = "";
    public string text = "";

    /// <summary>Local time.</summary>
    public DateTime due;

    /// <summary>Days after which it comes again; 0 for never.</summary>
    public int daysRepeat;
}
