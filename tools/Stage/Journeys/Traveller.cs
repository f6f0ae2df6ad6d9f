using Engine;
using Engine.Touch;
using Quenlith;

namespace Stage.Journeys;

/// <summary>The player of a journey: her finger, her seeded decisions, and the record of what she did.</summary>
sealed class Traveller(RunningGame game, int seed, TextWriter? log)
{
    const int RememberedActions = 10;

    /// <summary>Seconds in which a press has played out.</summary>
    const float PressSeconds = 0.4f;

    readonly Random random = new(seed);
    readonly Queue<string> lastActions = [];
    long frames;

    internal RunningGame Game => game;

    internal Player Finger { get; } = new(game, renderer: null, shots: "");

    /// <summary>Raised before each touch, with what lies under the finger.</summary>
    internal event Action<SceneObject?>? Touching;

    /// <summary>The time played, over all starts of the game.</summary>
    internal double Seconds => frames * (double)GameLoop.StepSeconds;

    /// <summary>How often the game has been started.</summary>
    internal int Starts { get; private set; }

    internal void CountFrame() => frames++;

    internal bool Decides(float chance) => random.NextSingle() < chance;

    internal T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    internal int NextSeed() => random.Next();

    internal void StartGame()
    {
        Starts++;
        game.Start();
        Chance.SetSeed(NextSeed());
    }

    /// <summary>Taps a control if a finger can reach it now, and tells whether it could.</summary>
    internal bool TryPress(Component? control)
    {
        if (control is null || !PressTarget.IsReachable(control.Owner))
            return false;

        Note($"press {PressTarget.PathOf(control.Owner)}");
        Announce(control.Owner);
        Finger.Tap(control);
        game.Pass(PressSeconds);
        return true;
    }

    internal void Announce(SceneObject? touched) => Touching?.Invoke(touched);

    internal void PressBackKey()
    {
        Note("back key");
        Finger.PressKey(Key.Escape);
    }

    internal void FollowLesson()
    {
        Note("follow the tutorial");
        Finger.Pupil.Follow();
    }

    internal void Note(string action)
    {
        var line = $"{Seconds,10:F2} {action}";
        log?.WriteLine(line);
        lastActions.Enqueue(line);
        if (lastActions.Count > RememberedActions)
            lastActions.Dequeue();
    }

    /// <summary>What is on the screen and what led there, for the report of a fault.</summary>
    internal string DescribeSituation()
    {
        var input = InterfaceSwitch.IsOn ? "open" : "locked";
        var cover = UiManager.InstanceIfExist is { IsCovered: true } ? "covered" : "uncovered";
        return string.Join(Environment.NewLine,
            [$"  After {Seconds:F2} s; input {input}, screen {cover}, time scale {Time.Scale}. {Rest.LoadedScenes}", .. lastActions]);
    }
}
