namespace Quenlith.Services;

/// <summary>A score as the games service reports it. The field names are the keys of its JSON.</summary>
public sealed class QzNativeScore
{
    public long score;
    public long timestampMillis;
    public string displayScore = "";
    public string playerId = "";
    public long rank;

    public DateTime Date => DateTime.UnixEpoch.AddMilliseconds(timestampMillis);

    public override string ToString() =>
        $"[QzNativeScore] score = {score}, timestampMillis = {timestampMillis}, displayScore = {displayScore}, playerId = {playerId}, rank = {rank}";
}
