using Engine;
using Quenlith;
using Quenlith.Story;
using Stage.Bursts;

namespace Stage.Journeys;

/// <summary>
/// One player's way through the whole game, with interruptions. The checks run after every frame.
/// </summary>
sealed class Journey
{
    readonly RunningGame game;
    readonly Traveller traveller;
    readonly Interruptions interruptions;
    readonly Ledger ledger = new();
    readonly ProgressWatch progress = new();
    readonly MemoryWatch memory = new();
    readonly ScreenPlayer player;
    readonly Impatience? impatience;
    readonly BoardWatch? boardWatch;
    bool wasInLevel;
    bool isStretch;

    /// <param name="burstInterval">Mean seconds between two bursts of an impatient player; null for a player who waits.</param>
    internal Journey(RunningGame game, int seed, TextWriter? log = null, float? burstInterval = null)
    {
        this.game = game;
        traveller = new Traveller(game, seed, log);
        interruptions = new Interruptions(traveller, ledger);
        traveller.Touching += ledger.FollowTouch;
        player = new ScreenPlayer(traveller);
        if (burstInterval is not { } interval)
            return;

        impatience = new Impatience(traveller, interval);
        boardWatch = new BoardWatch();
    }

    /// <summary>Plays to the end of all stories and levels, or until <paramref name="lastLevel"/> is won and left.</summary>
    internal JourneyResult Play(int? lastLevel = null) => Play(null, () => HasArrived(lastLevel));

    /// <summary>Plays so many bursts from the given stretch on, without interruptions.</summary>
    internal JourneyResult PlayBursts(Stretch stretch, int bursts) => Play(stretch, () => impatience!.Bursts >= bursts && !impatience.IsUnderWay);

    static bool HasArrived(int? lastLevel)
    {
        if (!Progress.HasGameStarted || UiManager.Instance is not { ActivePopups: [], ActiveScreens: [MenuScreen or StoryGameScreen] })
            return false;
        return Progress.LevelsWon >= lastLevel || !Progress.AreLevelsLeft && Progress.Stories.All(SaveManager.Instance.Data.IsRewarded);
    }

    JourneyResult Play(Stretch? stretch, Func<bool> hasArrived)
    {
        string? fault = null;
        isStretch = stretch is not null;
        try
        {
            traveller.StartGame();
            stretch?.Enter(game, new Random(traveller.NextSeed()));
            player.StaysInShops = stretch is { IsInShops: true };
            game.Stepped += OnFrame;
            while (!hasArrived())
                TakeTurn();
            game.Close();
        }
        catch (Exception exception)
        {
            fault = $"{(exception is ScriptException ? exception.Message : exception)}{Environment.NewLine}{traveller.DescribeSituation()}";
        }
        finally
        {
            game.Stepped -= OnFrame;
        }

        return new JourneyResult(ledger.StoriesEnded, ledger.LevelsWon, impatience?.Bursts ?? 0, fault);
    }

    void TakeTurn()
    {
        try
        {
            if (impatience is { IsPending: true })
            {
                impatience.Burst();
                return;
            }

            player.TakeTurn();
        }
        catch (InterruptedException) when (impatience is { IsPending: true })
        {
            traveller.Note("a burst interrupts this");
        }
        catch (InterruptedException)
        {
            interruptions.Perform();
        }
    }

    void OnFrame()
    {
        traveller.CountFrame();
        if (Progress.HasGameStarted && !GameLoop.IsQuitting)
        {
            ledger.Audit();
            boardWatch?.Look();
            SampleMemoryAtLevelStart();
        }

        progress.Check();

        // An interruption could lead out of a dead end, and so hide it.
        var isFree = !progress.IsStalling && !interruptions.IsUnderWay && impatience is not { IsUnderWay: true };
        if (interruptions.IsDue(isAllowed: isFree && !isStretch) || isFree && impatience?.IsDue() is true)
            throw new InterruptedException();
    }

    /// <summary>In the first frame of a level's scene the board is still empty, so the game holds much the same each time.</summary>
    void SampleMemoryAtLevelStart()
    {
        var isInLevel = Scenes.IsLoaded(ScenesNames.Match3Scene);
        if (isInLevel && !wasInLevel)
        {
            var bytes = GC.GetTotalMemory(forceFullCollection: true);
            traveller.Note($"a level begins with {ledger.LevelsWon} won; memory {bytes / MemoryWatch.Kilobyte} KB");
            memory.Add(new MemorySample(bytes, traveller.Starts, ledger.LevelsWon));
        }

        wasInLevel = isInLevel;
    }
}
