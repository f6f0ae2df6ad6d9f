using Engine;
using Engine.Platform;
using Engine.Touch;

namespace Stage.Journeys;

/// <summary>Presses the back key, minimises, closes or kills the game, in frames chosen at random.</summary>
sealed class Interruptions(Traveller traveller, Ledger ledger)
{
    /// <summary>Mean seconds between two interruptions while the player has control.</summary>
    const float MeanInterval = 40;

    /// <summary>The same while input is locked. Transitions are short, and are where most can go wrong.</summary>
    const float MeanIntervalInTransitions = 8;

    const float BackKeyShare = 0.5f;
    const float MinimiseShare = 0.5f;
    const float OrderlyCloseShare = 0.2f;

    /// <summary>Some runs of the game go without a restart for a long time, in which leaks can pile up.</summary>
    const float LongRunChance = 0.04f;
    const float LongRunSeconds = 3600;

    /// <summary>Seconds in which a popup that the back key has asked for comes up.</summary>
    const float SettlingSeconds = 0.5f;

    /// <summary>A moment, part of a heart's time, all hearts' time, and long enough for a story's recap.</summary>
    static readonly TimeSpan[] absences = [TimeSpan.Zero, TimeSpan.Zero, TimeSpan.FromMinutes(20), TimeSpan.FromHours(3), TimeSpan.FromDays(9)];

    double earliestRestart;

    internal bool IsUnderWay { get; private set; }

    RunningGame Game => traveller.Game;

    /// <summary>Asked once a frame. A game that the player has closed by its own button always needs a new start.</summary>
    internal bool IsDue(bool isAllowed)
    {
        var interval = InterfaceSwitch.IsOn ? MeanInterval : MeanIntervalInTransitions;
        return !IsUnderWay && (GameLoop.IsQuitting || isAllowed && traveller.Decides(GameLoop.StepSeconds / interval));
    }

    internal void Perform()
    {
        IsUnderWay = true;
        Input.Lift();
        if (!GameLoop.IsQuitting)
            PerformAny();
        for (var time = 0f; time < SettlingSeconds && !GameLoop.IsQuitting; time += GameLoop.StepSeconds)
            Game.Step();
        if (GameLoop.IsQuitting)
            StartAgain("started again");
        IsUnderWay = false;
    }

    void PerformAny()
    {
        if (traveller.Decides(BackKeyShare))
            traveller.PressBackKey();
        else if (traveller.Decides(MinimiseShare) || traveller.Seconds < earliestRestart)
            Minimise();
        else if (traveller.Decides(OrderlyCloseShare))
            Game.Close();
        else
            StartAgain("killed");
    }

    void Minimise()
    {
        Game.SetMinimised(true);
        StayAway("minimised");
        Game.SetMinimised(false);
    }

    void StartAgain(string reason)
    {
        ledger.NoteRestart();
        StayAway(reason);
        traveller.StartGame();
        if (traveller.Decides(LongRunChance))
            earliestRestart = traveller.Seconds + LongRunSeconds;
    }

    void StayAway(string reason)
    {
        var absence = traveller.Pick(absences);
        traveller.Note($"{reason}, away for {absence}");
        Clock.Advance(absence);
    }
}
