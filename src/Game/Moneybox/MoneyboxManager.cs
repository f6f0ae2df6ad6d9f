using Modules.Match3;
using Modules.Singletons;

namespace Quenlith;

/// <summary>Decides how much a won level puts into the moneybox.</summary>
public class MoneyboxManager : SingletonComponent<MoneyboxManager>
{
    /// <summary>The level from which wins fill the box.</summary>
    public int openLevel = 30;

    public Moneybox moneybox = null!;

    /// <summary>The reward for a win with the last move.</summary>
    public ValueRange minValueRange;

    /// <summary>The reward for a win with moves to spare.</summary>
    public ValueRange maxValueRange;

    /// <summary>So many wins with the last move earn the largest reward.</summary>
    public int matchesToIncreaseReward = 2;

    /// <summary>The gems that the latest win has put into the box.</summary>
    public int LastReward { get; private set; }

    public static int MoneyboxValue => Moneybox.CurrentValue;

    public bool IsMoneyboxAvailable => StatisticsManager.GetLevelNumber() >= openLevel;

    public int MoneyboxCapacity => moneybox.Capacity;

    public bool IsMoneyboxBuyAvailable => moneybox.IsAvailableToBuy;

    /// <summary>Rewards a won level, unless the player has not reached the moneybox yet.</summary>
    public bool TryAddRandomValueToBox(bool isOutOfTurns)
    {
        LastReward = 0;
        if (!IsMoneyboxAvailable)
            return false;

        AddRandomValueToBox(isOutOfTurns);
        return true;
    }

    public void AddRandomValueToBox(bool isOutOfTurns)
    {
        if (isOutOfTurns)
            StatisticsManager.Instance.WinsWithZeroTurnsCount++;
        var before = MoneyboxValue;
        moneybox.AddValue(GetRewardValue(isOutOfTurns));
        LastReward = MoneyboxValue - before;
    }

    /// <summary>Draws from the level's seeded generator. The largest reward restarts the count of wins with the last move.</summary>
    public int GetRewardValue(bool isOutOfTurns)
    {
        var statistics = StatisticsManager.Instance;
        if (statistics.WinsWithZeroTurnsCount >= matchesToIncreaseReward)
        {
            statistics.WinsWithZeroTurnsCount = 0;
            return maxValueRange.endValue;
        }

        var range = isOutOfTurns ? minValueRange : maxValueRange;
        return Match3LevelsManager.Instance.RandomRange(range.startValue, range.endValue);
    }

    /// <summary>The store sells what the box holds; nothing else opens it for money.</summary>
    public bool TryOpenMoneyboxForMoney() => false;

    public bool Open() => moneybox.TryOpen();
}
