using Desktop;
using Engine;
using Engine.Platform;
using Engine.Touch;
using Modules.Saving;
using Quenlith;
using Stage;
using Stage.Bursts;
using Stage.Journeys;

namespace Bench.Kills;

/// <summary>
/// Plays inside the process of the real program, on a thread of her own that acts between two frames. After every frame she writes down
/// what she owns.
/// </summary>
static class ResidentPlayer
{
    static readonly SemaphoreSlim playersTurn = new(0);
    static readonly SemaphoreSlim gamesTurn = new(0);
    static readonly StandingsFile standings = StandingsFile.Of(Environment.GetCommandLineArgs());
    static Standing? last;

    /// <summary>The stars on the answer or outfit that she took last, until the story goes on.</summary>
    static int price;

    internal static void Join()
    {
        // She may have waited for a heart by moving the clock, which goes on from there.
        if (standings.Read() is [.., var before] && before.Time - Clock.UtcNow is var ahead && ahead > TimeSpan.Zero)
            Clock.Advance(ahead);

        MainThread.Post(GiveTurn);
        new Thread(Play) { IsBackground = true }.Start();
    }

    static void GiveTurn()
    {
        MainThread.Post(GiveTurn);
        playersTurn.Release();
        gamesTurn.Wait();
    }

    static void PassTurn()
    {
        gamesTurn.Release();
        playersTurn.Wait();
    }

    static void Play()
    {
        playersTurn.Wait();
        var game = new RunningGame(PassTurn);
        var traveller = new Traveller(game, seed: Environment.ProcessId, log: null);
        var player = new ScreenPlayer(traveller);
        traveller.Touching += FollowTouch;
        try
        {
            if (standings.Kind != PlayerKind.Beginner && standings.Length == 0)
                SkipToLaterGame(game);
            player.StaysInShops = standings.Kind == PlayerKind.Shopper;
            game.Stepped += NoteStanding;
            while (true)
                player.TakeTurn();
        }
        catch (Exception exception)
        {
            // She may also leave the game by its own button.
            if (!GameLoop.IsQuitting)
                Console.Error.WriteLine($"{exception}{Environment.NewLine}{traveller.DescribeSituation()}");
            ProcessEnd.Force(GameLoop.IsQuitting ? 0 : 1);
        }
    }

    /// <summary>Goes to where all tools and boosters are for sale, with gems and stars to spend.</summary>
    static void SkipToLaterGame(RunningGame game)
    {
        new Stretch(Stretch.Shops).Enter(game, new Random());
        if (standings.Kind == PlayerKind.Shopper)
            EmptyStock();
        CustomPlayerPrefs.Save();
    }

    /// <summary>The shops open when she reaches for what she lacks.</summary>
    static void EmptyStock()
    {
        foreach (var tool in BoostersSettingsManager.InLevelBoosterTypes)
            BoostersSettingsManager.Instance.SetInLevelBoosterCount(tool, 0);
        foreach (var booster in BoostersSettingsManager.InitialBoosterTypes)
            BoostersSettingsManager.SetInitialBoostersCount(booster, 0);
    }

    static void FollowTouch(SceneObject? touched)
    {
        if (touched?.FindInParents<IPressReceiver>() is { } control && PriceTags.ReadStars(control) is { } stars)
            price = stars;
    }

    static void NoteStanding()
    {
        if (!Progress.HasGameStarted || GameLoop.IsQuitting)
            return;

        var present = Standing.OfGame(price);
        if (last is not null && present.Bookmarks != last.Bookmarks)
        {
            price = 0;
            present = present with { Price = 0 };
        }

        if (last is not null && present with { Time = last.Time } == last)
            return;

        last = present;
        standings.Add(present);
    }
}
