using Engine;

namespace Desktop;

/// <summary>Turns the time between drawn frames into whole steps of the game. It begins in the middle of a step, so that a screen
/// which is nearly as fast as the game gets one step a frame, not now none and now two.</summary>
sealed class StepClock
{
    const int Most = 5;

    double time = 0.5;

    /// <summary>The steps that are due. What is more than a drawn frame can catch up with is dropped.</summary>
    internal int Take(double seconds)
    {
        time += seconds / GameLoop.StepSeconds;
        var steps = (int)time;
        time -= steps;
        return Math.Min(steps, Most);
    }
}
