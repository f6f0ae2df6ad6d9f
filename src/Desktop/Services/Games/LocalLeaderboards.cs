/*
 * Keeps the player's scores and merges the best one with the catalogue's rivals into a ranked
 * list. Submit keeps an older score only while it beats the new one, so 500 from yesterday and 300
 * from today both stay, and today's best can still be found. LoadAsJson cuts the wanted rows out
 * of what Rank returns; LocalGamesService also calls Rank directly for its list.
 */
using System.Globalization;
using Engine.Platform;
using Engine.Storage;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>Ranks the local player's best score among the rivals of the <see cref="GamesCatalogue"/>.</summary>
static class LocalLeaderboards
{
    /// <summary>False while signed out, and for an unknown leaderboard.</summary>
    internal static bool Submit(string leaderboard, long score) =>
        GamesAccount.Read().isSignedIn && GamesCatalogue.Load().leaderboards.ContainsKey(leaderboard) && GamesAccount.Change(account =>
            account.scores[leaderboard] =
            [
                .. account.scores.GetValueOrDefault(leaderboard, []).Where(earlier => earlier.score > score),
                new QzNativeScore { score = score, playerId = account.playerId, timestampMillis = LocalGamesService.NowInMilliseconds },
            ]);

    /// <summary>One score for the current player, otherwise an array; empty if there is nothing to report.</summary>
    internal static string LoadAsJson(string leaderboard, QzLeaderboardType type, QzLeaderboardTimeSpan span, int rowCount)
    {
        var account = GamesAccount.Read();
        var rows = account.isSignedIn ? Rank(account, leaderboard, span) : [];
        // It is -1 when signed out or without a score in the span.
        var own = rows.FindIndex(row => row.playerId == account.playerId);
        if (type == QzLeaderboardType.CurrentPlayer)
            return own < 0 ? "" : StoredText.Write(rows[own]);

        // With 20 rows and a rowCount of 5, own index 10 starts at 8, and 19 starts at 15 so that
        // the page stays full. A negative start, as for own index 1, skips nothing.
        var first = type == QzLeaderboardType.Centered ? Math.Min(own - rowCount / 2, rows.Count - rowCount) : 0;
        return rows.Count == 0 ? "" : StoredText.Write(rows.Skip(first).Take(rowCount).ToList());
    }

    internal static List<QzNativeScore> Rank(GamesAccount account, string leaderboard, QzLeaderboardTimeSpan span)
    {
        var rows = GamesCatalogue.Load().leaderboards.GetValueOrDefault(leaderboard, []);
        // Only the player's scores are filtered by date.
        if (account.scores.GetValueOrDefault(leaderboard)?.Where(row => row.Date >= StartOf(span)).MaxBy(row => row.score) is { } best)
            rows.Add(best);

        foreach (var row in rows)
        {
            // Equal scores share a rank and the next one is skipped: 900, 700, 700, 500 become 1,
            // 2, 2, 4.
            row.rank = 1 + rows.Count(other => other.score > row.score);
            row.displayScore = row.score.ToString("N0", CultureInfo.InvariantCulture);
        }

        return [.. rows.OrderBy(row => row.rank)];
    }

    /// <summary>
    /// Days and weeks begin at midnight UTC, weeks on Sunday: on a Wednesday, DayOfWeek is 3 and
    /// the week began three days earlier.
    /// </summary>
    static DateTime StartOf(QzLeaderboardTimeSpan span) => span switch
    {
        QzLeaderboardTimeSpan.Daily => Clock.UtcNow.Date,
        QzLeaderboardTimeSpan.Weekly => Clock.UtcNow.Date.AddDays(-(int)Clock.UtcNow.DayOfWeek),
        _ => DateTime.MinValue,
    };
}
