namespace Quenlith.Services;

/// <summary>An achievement as the games service reports it. The field names are the keys of its JSON.</summary>
public sealed class QzNativeAchievement
{
    public string id = "";
    public string name = "";
    public string description = "";
    public long xpValue;
    public QzAchievementState state;
    public QzAchievementType type;

    /// <summary>Milliseconds since 1970.</summary>
    public long lastUpdatedTimestamp;
    public int currentSteps;
    public int totalSteps;
    public string revealedImageUri = "";
    public string unlockedImageUri = "";

    public DateTime LastReportedDate => DateTime.UnixEpoch.AddMilliseconds(lastUpdatedTimestamp);

    public override string ToString() =>
        $"[QzNativeAchievement] id={id}, name={name}, desc={description}, xpValue={xpValue}, state={state}, type={type}, "
        + $"lastUpdatedTimestamp={lastUpdatedTimestamp}, steps={currentSteps}/{totalSteps}, "
        + $"revealedImageUri={revealedImageUri}, unlockedImageUri={unlockedImageUri}";
}
