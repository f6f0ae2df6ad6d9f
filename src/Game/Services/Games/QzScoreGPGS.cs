/*
 * Turns one score record of the platform into the engine's IScore, copying its fields on
 * construction and sending value back through QzSocialGPGS when reported.
 */
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>An entry of a leaderboard of the games service.</summary>
public sealed class QzScoreGPGS(string leaderboardID, QzNativeScore score) : IScore
{
    public string leaderboardID { get; set; } = leaderboardID;

    public long value { get; set; } = score.score;

    public DateTime date { get; } = score.Date;

    public string formattedValue { get; } = score.displayScore;

    public string userID { get; } = score.playerId;

    /// <summary>
    /// A rank outside the int range wraps around instead of throwing.
    /// </summary>
    public int rank { get; } = unchecked((int)score.rank);

    public void ReportScore(Action<bool>? callback) => QzSocialGPGS.Instance.ReportScore(value, leaderboardID, callback);
}
