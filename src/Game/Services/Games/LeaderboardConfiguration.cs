using Engine.Platform;

namespace Quenlith.Services;

/// <summary>Which scores are loaded when a request names only the leaderboard.</summary>
public readonly record struct LeaderboardConfiguration(QzLeaderboardType leaderboardType, TimeScope timeScope, int rowCount);
