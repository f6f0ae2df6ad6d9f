namespace Engine.Platform;

/// <summary>A list of scores that is loaded on request.</summary>
public interface ILeaderboard
{
    string id { get; set; }

    string title { get; }

    bool loading { get; }

    uint maxRange { get; }

    Range range { get; set; }

    UserScope userScope { get; set; }

    TimeScope timeScope { get; set; }

    IScore? localUserScore { get; }

    IScore[]? scores { get; }

    void SetUserFilter(string[] userIDs);

    void LoadScores(Action<bool>? callback);
}
