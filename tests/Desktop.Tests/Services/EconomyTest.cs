using Engine;
using Engine.Platform;
using Modules.Match3;
using Quenlith;

namespace Desktop.Tests;

public class EconomyTest : LaunchedGameTest
{
    const int Operations = 10_000;
    const int OperationsPerLaunch = 2_500;

    readonly System.Random random = new(1);

    /// <summary>What the gems must be, by the test's own books.</summary>
    int gems = 50;

    static BoostersSettingsManager Inventory => BoostersSettingsManager.Instance;

    [Fact]
    public void RandomOperationsLeaveNothingNegativeAndTheGemsAddUp()
    {
        StatisticsManager.SetLevelNumber(30, LevelsLibrary.BranchMain);
        for (var i = 1; i <= Operations; i++)
        {
            DoAnything();
            Step();
            if (i % OperationsPerLaunch == 0)
                QuitAndLaunchAt(Clock.ProtectedNow.AddHours(random.Next(-48, 48)));

            Assert.Equal(gems, Statistics.HardCurrency);
            Assert.InRange(Lives.CurrentLivesCount, 0, LivesManager.MaxLivesCount);
            Assert.InRange(Moneybox.CurrentValue, 0, MoneyboxManager.Instance.MoneyboxCapacity);
            Assert.True(Balances().Min() >= 0, $"After operation {i}: {string.Join(", ", Balances())}");
        }

        Assert.Empty(log.Texts(LogLevel.Error));
    }

    static int[] Balances() =>
    [
        Statistics.HardCurrency, Statistics.SoftCurrency,
        .. BoostersSettingsManager.InitialBoosterTypes.Select(BoostersSettingsManager.GetInitialBoostersCount),
        .. BoostersSettingsManager.InLevelBoosterTypes.Select(Inventory.GetInLevelBoosterCount),
    ];

    void DoAnything()
    {
        var booster = Pick(BoostersSettingsManager.InitialBoosterTypes);
        var tool = Pick(BoostersSettingsManager.InLevelBoosterTypes);
        var amount = random.Next(1, 8);
        Pick<Action>(
        [
            () => Buy(Statistics.GetInitialBoostersPack(booster)!),
            () => Buy(Statistics.GetInLevelBoostersPack((ProductsPacksType)random.Next(1, 5), tool)!),
            () => Buy(Lives.CurrentLivesPack!),
            () => EarnGems(amount * 4),
            () => Statistics.AddSoftCurrency(1),
            () => Statistics.SubtractStars(amount),
            () => Lives.DecrementLivesCount(),
            () => Inventory.ReductInitialBoostersCount(booster, amount),
            () => Inventory.AddInitialBoostersCount(booster, amount - 5),
            () => Inventory.StartOrExtendInfinityMode(booster, TimeSpan.FromMinutes(amount)),
            () => Inventory.TrySelectInLvlBooster(tool),
            () => Match3Manager.Instance.SendInLevelBoosterUsed(tool),
            () => MoneyboxManager.Instance.TryAddRandomValueToBox(isOutOfTurns: amount > 4),
            () => MoneyboxManager.Instance.Open(),
            () => Clock.Advance(TimeSpan.FromMinutes(amount * 3)),
            () => Clock.ShiftDevice(TimeSpan.FromHours(amount - 4)),
        ])();
    }

    T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    void EarnGems(int count)
    {
        new ShopCurrencyEntity(count).Apply();
        gems += count;
    }

    /// <summary>As its button does; a player who can't pay is shown the bank, which then stays open.</summary>
    void Buy(ProductEntities pack)
    {
        if (gems >= pack.Cost)
            gems -= pack.Cost;
        else if (Ui.ActivePopups.Count > 0)
            return;
        pack.BuyOrOpenBank(null);
    }
}
