/*
 * Wraps a QzNativeAchievement so that the engine's achievement interfaces can show and report it.
 * The id and the percentage are copied from the record and can then be set, while the state, the
 * steps and the texts are read from the record itself. ReportProgress hands the two settable
 * values to QzSocialGPGS, so a report leaves state and completed as they were.
 */
using Engine.Drawing;
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>An achievement of the games service with the player's progress. Incremental ones can be read, but not reported.</summary>
public sealed class QzAchievementGPGS : IAchievement, IAchievementDescription
{
    internal const double Complete = 100;

    readonly QzNativeAchievement record;

    /// <summary>An empty one, to be given an id and reported.</summary>
    public QzAchievementGPGS() => record = new QzNativeAchievement { state = QzAchievementState.Revealed };

    public QzAchievementGPGS(QzNativeAchievement achievement)
    {
        record = achievement;
        id = achievement.id;
        percentCompleted = CalculatePercentCompleted();
    }

    public string id { get; set; } = "";

    public double percentCompleted { get; set; }

    public DateTime lastReportedDate => record.LastReportedDate;

    public string title => record.name;

    public string achievedDescription => record.description;

    /// <summary>The service has only one description.</summary>
    public string unachievedDescription => record.description;

    /// <summary>
    /// Keeps the low 32 bits: an xpValue above int.MaxValue wraps instead of throwing.
    /// </summary>
    public int points => unchecked((int)record.xpValue);

    public Texture? image => null;

    public int currentSteps => record.currentSteps;

    public int totalSteps => record.totalSteps;

    public QzAchievementState state => record.state;

    public QzAchievementType type => record.type;

    public bool IsIncremental => type == QzAchievementType.Incremental;

    public bool hidden => state == QzAchievementState.Hidden;

    public bool completed => state == QzAchievementState.Unlocked;

    public double CalculatePercentCompleted()
    {
        if (!IsIncremental)
            return completed ? Complete : 0;

        // The cast prevents an integer division: 3 of 12 steps give 0.25 and so 25, not 0. A total
        // of zero gives 0 instead of being divided by.
        return totalSteps > 0 ? (double)currentSteps / totalSteps * Complete : 0;
    }

    public void ReportProgress(Action<bool>? callback)
    {
        // Thrown before anything is sent, so the callback isn't called.
        if (IsIncremental)
            throw new NotImplementedException($"Cannot report the incremental achievement '{id}'.");

        QzSocialGPGS.Instance.ReportProgress(id, percentCompleted, callback);
    }
}
