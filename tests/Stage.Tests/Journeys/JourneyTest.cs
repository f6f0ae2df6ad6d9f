using Engine;
using Modules.Match3;
using Quenlith;
using Stage.Journeys;

namespace Stage.Tests;

/// <summary>The beginning of a journey passes, and each of its checks notices what it is there for.</summary>
public class JourneyTest : GameTest
{
    static readonly Dictionary<string, Action> sabotages = new()
    {
        ["logged an error: Broken"] = () => Log.Error("Broken"),
        ["no way forward"] = () => UiManager.Instance.SetInput(false, new object(), InputType.EngineInput),
        ["stars in place of"] = () => StatisticsManager.Instance.AddSoftCurrency(1),
        ["gems in place of"] = () => StatisticsManager.Instance.DecreaseHardCurrency(1),
        ["hearts in place of"] = () => LivesManager.Instance.DecrementLivesCount(),
        ["won levels in place of"] = StatisticsManager.IncrementLevelNumber,
        ["Hammer in place of"] = () => BoostersSettingsManager.Instance.AddInLevelBooster(InLevelBoosterType.Hammer, 1),
        ["Bomb in place of"] = () => BoostersSettingsManager.Instance.AddInitialBoostersCount(InitialBoosterType.Bomb, -1),
    };

    public static TheoryData<string> Faults => [.. sabotages.Keys];

    [Fact]
    public void TheFirstStretchHasNoFaultAndItsSeedRepeatsIt()
    {
        var actions = PlayLogged(levels: 10);
        Assert.Matches(@"^seed=1 stories=\d levels=1\d faults=0", actions[^1]);

        var again = PlayLogged(levels: 2)[..^1];
        Assert.Equal(actions[..again.Length], again);

        static string[] PlayLogged(int levels)
        {
            var output = new StringWriter();
            var exitCode = CommandLine.Run(["journey", "--levels", $"{levels}", "--log"], output, output);
            var lines = output.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries);
            Assert.True(exitCode == 0, string.Join('\n', lines.SkipWhile(line => !line.StartsWith("seed=", StringComparison.Ordinal))));
            return [.. lines.Where(line => !line.Contains("memory"))];
        }
    }

    [Theory]
    [MemberData(nameof(Faults))]
    public void EachCheckFiresWhenItsRuleIsBroken(string fault)
    {
        using var game = new RunningGame(new PlayOptions(), renderer: null);
        var framesInGame = 0;
        game.Stepped += () =>
        {
            if (Progress.HasGameStarted && ++framesInGame == 2)
                sabotages[fault]();
        };

        Assert.Contains(fault, new Journey(game, seed: 1).Play(lastLevel: 1).Fault);
    }

    [Fact]
    public void AConfirmedPurchaseMustArrive()
    {
        using var game = new RunningGame(new PlayOptions(), renderer: null);
        game.Start();
        game.Await(() => Progress.HasGameStarted, () => "the game does not start.");
        var ledger = new Ledger();
        game.Stepped += ledger.Audit;

        ledger.AwaitDelivery(new Deal(Gems: 50, Goods: []));

        Assert.Contains("did not arrive", Assert.Throws<ScriptException>(() => game.Pass(seconds: 2)).Message);
    }

    /// <summary>Kilobytes that stay with each attempt, each win and each tenth level; every level takes two attempts.</summary>
    [Theory]
    [InlineData(0, 0, 1500, 1000, false)]
    [InlineData(100, 0, 0, 6, true)]
    [InlineData(0, 100, 0, 6, true)]
    [InlineData(0, 0, 3000, 1000, true)]
    public void CachesMayFillButNothingMayLeak(int perAttempt, int perWin, int perTenLevels, int attemptsPerSitting, bool isLeak)
    {
        var watch = new MemoryWatch();
        var fault = Record.Exception(() =>
        {
            for (var attempt = 0; attempt < 200; attempt++)
            {
                var sinceStart = attempt % attemptsPerSitting;
                var levelSize = attempt / 2 % 3 * 20;
                var kilobytes = levelSize + sinceStart * perAttempt + sinceStart / 2 * perWin + sinceStart / 20 * perTenLevels;
                watch.Add(new MemorySample(kilobytes * MemoryWatch.Kilobyte, attempt / attemptsPerSitting, attempt / 2));
            }
        });

        Assert.Equal(isLeak, fault is ScriptException);
    }
}
