using Engine;
using Engine.Storage;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The sample leaderboards and achievements of the local games service, from content/platform/games.json.</summary>
sealed class GamesCatalogue
{
    const string ResourcePath = "platform/games";

    /// <summary>The scores of made-up rivals, by leaderboard. They count in every period.</summary>
    public Dictionary<string, List<QzNativeScore>> leaderboards = [];
    public List<QzNativeAchievement> achievements = [];

    internal static GamesCatalogue Load() =>
        Resources.Load<TextAsset>(ResourcePath) is { } file ? StoredText.Read<GamesCatalogue>(file.Text) : new GamesCatalogue();
}
