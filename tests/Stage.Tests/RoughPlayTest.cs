using Engine;
using Engine.Touch;
using Modules.Match3;
using Quenlith.Match3;
using Stage.Bot;
using Random = System.Random;

namespace Stage.Tests;

/// <summary>
/// Swaps, taps and tools in the middle of falls and blasts, at any time scale and with the window minimised in between, leave a
/// board that passes the bot's checks; and a level can be left from inside any of the board's events.
/// </summary>
public class RoughPlayTest : GameTest
{
    const int Rounds = 4;
    const int ActionsInARound = 25;
    const int AmpleMoves = 500;
    const float Patience = 60;

    static readonly float[] timeScales = [1, 1, 0.3f, 4, 100];

    /// <summary>Ways to subscribe to an event of the board.</summary>
    static readonly Action<Board, Action>[] events =
    [
        (board, handler) => board.PreMatched += handler,
        (board, handler) => board.MatchManager.Matched += _ => handler(),
        (board, handler) => board.SpawnManager.Spawned += _ => handler(),
        (board, handler) => board.FallManager.FallPartialEnded += handler,
        (board, handler) => board.ObjectsPool.BoardObjectKilled += _ => handler(),
        (board, handler) => board.DamageManager.DamageApplied += _ => handler(),
        (board, handler) => board.TargetManager.TargetProcessingFinished += handler,
        (board, handler) => board.TurnEnded += _ => handler(),
    ];

    static Match3Manager Session => Match3Manager.Instance;

    static Board Board => Session.Board!;

    static bool IsUndecided => Session is { State: GameFlowState.InProcess, Board.TargetManager.AreAllTargetsDone: false };

    [Fact]
    public void AFewLevels() => Assert.Empty(FindFaults(["Main/7", "Main/44", "Main/68", "Test/9"], seeds: 2));

    /// <summary>The long run: <c>Stage.Tests.dll -explicit only</c>.</summary>
    [Fact(Explicit = true)]
    public void AllMainLevels()
    {
        var faults = FindFaults([.. Enumerable.Range(1, 100).Select(number => $"Main/{number}")], seeds: 4);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static List<string> FindFaults(string[] levels, int seeds)
    {
        List<string> faults = [];
        using var bot = new BotGame();
        foreach (var (index, level) in levels.Index())
            foreach (var seed in Enumerable.Range(index * seeds, seeds))
                if (bot.Play(new PlayRequest(level, seed), (game, player) => PlayRoughly(game, player, seed)).Fault is { } fault)
                    faults.Add($"{level} seed {seed}: {fault}");
        return faults;
    }

    static void PlayRoughly(RunningGame game, LevelPlayer player, int seed)
    {
        var random = new Random(seed);
        var skill = new RandomSkill(seed);
        player.SetMoves(AmpleMoves);
        for (var round = 0; round < Rounds && IsUndecided; round++)
        {
            Time.Scale = timeScales[random.Next(timeScales.Length)];
            for (var action = 0; action < ActionsInARound && IsUndecided; action++)
                Act(game, skill, random);
            Time.Scale = 1;
            player.Play(moves: 0);
        }

        if (IsUndecided)
            LeaveFromAnEvent(game, skill, events[seed % events.Length]);
    }

    static void Act(RunningGame game, Skill skill, Random random)
    {
        var finger = new BoardFinger(game, Board);
        var cell = Board.PartStartCellCoordinates + new Vector2Int(random.Next(Board.PartWidth), random.Next(Board.PartHeight));
        switch (random.Next(12))
        {
            case 0:
                game.SetMinimised(true);
                game.Pass(1);
                game.SetMinimised(false);
                break;
            case < 3 when GestureSwitch.IsOn:
                DirectLevel.ArmTool((InLevelBoosterType)random.Next(1, 4));
                finger.Tap(cell);
                Session.InLevelBoosterChanged(InLevelBoosterType.None);
                break;
            case < 4:
                finger.Tap(cell);
                break;
            default:
                finger.Perform(skill.ChooseMove(Board));
                break;
        }

        game.Pass(random.NextSingle() * 0.2f);
    }

    static void LeaveFromAnEvent(RunningGame game, Skill skill, Action<Board, Action> subscribe)
    {
        var hasLeft = false;
        subscribe(Board, Leave);
        for (var move = 0; move < ActionsInARound && !hasLeft; move++)
            new BoardFinger(game, Board).Perform(skill.ChooseMove(Board));

        // If the event has not come by now, it must not start a second leaving during the first.
        Leave();
        game.Await(() => DirectLevel.IsClosed, () => "the level does not close", Patience);

        void Leave()
        {
            if (hasLeft)
                return;

            hasLeft = true;
            DirectLevel.Leave();
        }
    }
}
