using Engine;
using Engine.Platform;
using Modules.Match3;
using Quenlith;

namespace Stage.Journeys;

/// <summary>Counts the hearts: each level begun ends in a win or costs exactly one, and they come back by the clock or for gems.</summary>
sealed class HeartLedger
{
    const int Most = LivesManager.MaxLivesCount;

    static readonly TimeSpan recoveryTime = TimeSpan.FromMinutes(LivesManager.LifeRecoverTimeInMinutes);

    /// <summary>The game reads the clock within a frame, and this check after it.</summary>
    static readonly TimeSpan tolerance = TimeSpan.FromSeconds(1);

    int hearts = Most;
    DateTime nextHeart;
    DateTime levelStart;
    DateTime unlimitedUntil;
    Board? board;

    /// <summary>A level has begun, and has neither been won nor paid for.</summary>
    internal bool IsLevelAtStake { get; private set; }

    /// <summary>A level that is lost in the unlimited time costs nothing.</summary>
    bool IsLevelFree => unlimitedUntil > levelStart;

    /// <summary>A level in which the game ends counts as lost at its start.</summary>
    internal void NoteRestart()
    {
        board = null;
        if (IsLevelAtStake && !IsLevelFree)
            Lose(levelStart);
        IsLevelAtStake = false;
    }

    /// <summary>Hearts may become unlimited only for the time that was bought. Returns whether that has just happened.</summary>
    internal bool AuditFreeTime(TimeSpan bought)
    {
        var end = LivesManager.Instance.InfinityLivesModeEndsTime;
        if ((end - unlimitedUntil).Duration() < tolerance)
            return false;

        var now = Clock.ProtectedUtcNow;
        var expected = (unlimitedUntil > now ? unlimitedUntil : now) + bought;
        if (bought == TimeSpan.Zero || (end - expected).Duration() > tolerance)
            throw new ScriptException($"hearts are unlimited until {end} in place of {expected}.");

        unlimitedUntil = end;
        return true;
    }

    internal void Audit(bool isWon, bool hasBoughtHearts)
    {
        var now = Clock.ProtectedUtcNow;
        var actual = Progress.Hearts;
        Recover(now, actual);
        if (isWon)
            IsLevelAtStake = false;
        if (IsLevelAtStake && actual < hearts)
            Lose(now);
        if (hasBoughtHearts)
            hearts = Most;
        if (actual != hearts)
            throw new ScriptException($"the player has {actual} hearts in place of {hearts}.");

        FollowBoard(now);
    }

    void Recover(DateTime now, int actual)
    {
        while (hearts < Most && nextHeart <= (actual > hearts ? now + tolerance : now - tolerance))
        {
            hearts++;
            nextHeart += recoveryTime;
        }
    }

    void Lose(DateTime time)
    {
        if (hearts == Most)
            nextHeart = time + recoveryTime;
        hearts--;
        IsLevelAtStake = false;
    }

    void FollowBoard(DateTime now)
    {
        var present = Match3Manager.Instance.Board is { } shown && shown.IsAlive() ? shown : null;
        if (present == board)
            return;
        if (IsLevelAtStake && !IsLevelFree)
            throw new ScriptException("a level was left without a win, and cost no heart.");
        if (present is not null && hearts == 0)
            throw new ScriptException("a level has begun without a heart.");

        board = present;
        levelStart = now;
        IsLevelAtStake = present is not null;
    }
}
