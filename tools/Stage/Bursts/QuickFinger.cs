using System.Numerics;
using Engine;
using Engine.Touch;
using Quenlith;

namespace Stage.Bursts;

/// <summary>
/// A finger in real time over drawn frames of any length. As in the window, a frame first dispatches all touches since the last one,
/// and then runs the steps that are due.
/// </summary>
sealed class QuickFinger(RunningGame game, Random random)
{
    /// <summary>Seconds of a frame at full speed and of a very slow one.</summary>
    const float ShortestFrame = 0.016f;
    const float LongestFrame = 0.13f;

    /// <summary>The window drops what a slow frame owes beyond these.</summary>
    const int MostStepsInAFrame = 5;

    /// <summary>How many of a burst's frames are slow: none, some or all.</summary>
    static readonly float[] slowShares = [0, 0.2f, 1];

    float slowShare;
    float frame = ShortestFrame;
    float sinceFrame;

    /// <summary>Draws how smoothly the game runs from now on.</summary>
    internal void ChangePace() => slowShare = slowShares[random.Next(slowShares.Length)];

    /// <summary>Touches a point, or swipes from one to another, and is lifted after so many seconds.</summary>
    internal void Touch(Vector2 from, Vector2 to, float seconds)
    {
        Input.Press(from);
        if (to != from)
        {
            Wait(seconds / 2);
            Input.MoveTo(to);
            Wait(seconds / 2);
        }
        else
        {
            Wait(seconds);
        }

        Input.Lift();
    }

    internal void Wait(float seconds)
    {
        for (sinceFrame += seconds; sinceFrame >= frame; frame = NextFrame())
        {
            sinceFrame -= frame;
            var steps = Math.Clamp((int)MathF.Round(frame / GameLoop.StepSeconds), 1, MostStepsInAFrame);
            for (var step = 0; step < steps; step++)
                game.Step();
        }
    }

    /// <summary>Waits for the longest time, but after the shortest only until something opens, closes or takes touches again.</summary>
    internal void WaitForChange(float shortest, float longest)
    {
        Wait(shortest);
        var before = ReadState();
        for (var waited = shortest; waited < longest && ReadState() == before; waited += GameLoop.StepSeconds)
            Wait(GameLoop.StepSeconds);
    }

    static (int Scenes, int Popups, bool IsOn, bool IsCovered) ReadState() => UiManager.InstanceIfExist is { } ui
        ? (Scenes.Loaded.Count, ui.ActivePopups.Count, InterfaceSwitch.IsOn, ui.IsCovered)
        : default;

    float NextFrame() => random.NextSingle() < slowShare ? float.Lerp(ShortestFrame, LongestFrame, random.NextSingle()) : ShortestFrame;
}
