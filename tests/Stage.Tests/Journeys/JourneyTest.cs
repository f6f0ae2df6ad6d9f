using Engine;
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
    };

    public static TheoryData<string> Faults => [.. sabotages.Keys];

    [Fact]
    public void TheFirstStretchHasNoFault()
    {
        var output = new StringWriter();
        var exitCode = CommandLine.Run(["journey", "--levels", "10"], output, output);
        Assert.True(exitCode == 0, output.ToString());
        Assert.Matches(@"^seed=1 stories=\d levels=1\d faults=0", output.ToString());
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
    public void MemoryMayStepUpButNotKeepGrowing()
    {
        Watch(level => level % 5 * 3 + (level > 20 ? 50 : 0));
        Watch(level => Math.Min(level / 2, 20));
        Assert.Throws<ScriptException>(() => Watch(level => level % 5 * 3 + level / 2));

        static void Watch(Func<int, long> megabytesAt)
        {
            var watch = new MemoryWatch();
            for (var level = 0; level < 100; level++)
                watch.Add(megabytesAt(level) * MemoryWatch.Megabyte);
        }
    }
}
