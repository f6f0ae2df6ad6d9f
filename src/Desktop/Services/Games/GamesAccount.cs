using Quenlith.Services;

namespace Desktop.Services;

/// <summary>What the local games service keeps about its one player, in games.json in the user's folder.</summary>
sealed class GamesAccount
{
    internal const string PlayerName = "Test player";

    const string FileName = "games.json";

    /// <summary>Made at the first sign-in.</summary>
    public string playerId = "";
    public bool isSignedIn;
    public List<QzGooglePermission> permissions = [];

    /// <summary>By leaderboard. A score is dropped as soon as a later one is as good.</summary>
    public Dictionary<string, List<QzNativeScore>> scores = [];

    /// <summary>When each achievement was unlocked, in milliseconds since 1970.</summary>
    public Dictionary<string, long> unlocked = [];

    internal static GamesAccount Read() => new UserFile(FileName).Read<GamesAccount>();

    /// <summary>False if the change could not be stored.</summary>
    internal static bool Change(Action<GamesAccount> change)
    {
        var account = Read();
        change(account);
        return new UserFile(FileName).Write(account);
    }

    internal bool Allows(QzGooglePermission permission) => isSignedIn && permissions.Contains(permission);
}
