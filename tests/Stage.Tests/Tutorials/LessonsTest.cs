using Quenlith.Match3;
using Quenlith.Story;
using Quenlith.Tutorial;
using Stage.Bot;

namespace Stage.Tests;

/// <summary>Every lesson finds what it teaches on its level, so that no change to a level or to the random streams breaks one unseen.</summary>
public class LessonsTest : GameTest
{
    const double LeastWinShare = 0.75;

    [Fact]
    public void EachSeedYieldsItsMovesAndALevelThatIsWon() => PlaySeededLevels(plays: 4);

    [Fact(Explicit = true)]
    public void EachSeedIsWonThreeTimesInFourOfAHundredPlays() => PlaySeededLevels(plays: 100);

    [Fact]
    public void TheLessonsOfAllOtherLevelsComeAndCanBeFollowed()
    {
        using var game = StartGame();
        var player = new Player(game, renderer: null, shots: "");
        foreach (var level in LevelsWithLessons(areSeeded: false))
        {
            var failure = Record.Exception(() =>
            {
                player.OpenLessons($"Main/{level}");
                while (Pupil.FindMissedLesson(Match3TutorialManager.Instance.OfLevel(level)) is not null)
                    player.Pupil.Follow();
            });
            Assert.True(failure is null, $"Main/{level}: {failure?.Message}");
        }
    }

    static RunningGame StartGame()
    {
        var game = new RunningGame(new PlayOptions(), renderer: null);
        game.Start();
        GuidedRun.Skip();
        game.Await(() => DirectLevel.IsClosed, () => "the game does not start");
        return game;
    }

    static List<int> LevelsWithLessons(bool areSeeded) =>
    [
        .. from tutorial in Match3TutorialManager.Instance.GameplayTutorials
           group tutorial by tutorial.LevelNumber into level
           where level.Any(tutorial => tutorial.FixedLevelSeed >= 0) == areSeeded
           select level.Key,
    ];

    static void PlaySeededLevels(int plays)
    {
        List<int> levels;
        using (StartGame())
            levels = LevelsWithLessons(areSeeded: true);

        using var game = new BotGame();
        Assert.NotEmpty(levels);
        Assert.All(levels, level =>
        {
            var request = new PlayRequest($"Main/{level}", Seed: 0) { FollowsLessons = true, SkipsFinale = true };
            var results = Enumerable.Range(1, plays).Select(seed => game.Play(request with { Seed = seed })).ToList();
            Assert.Empty(results.Select(result => result.Fault).OfType<string>());
            Assert.InRange(results.Count(result => result.Outcome == Outcome.Won), LeastWinShare * plays, plays);
        });
    }
}
