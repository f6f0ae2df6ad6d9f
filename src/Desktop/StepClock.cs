using Engine;

namespace Desktop;

/// <summary>
/// Converts the time between drawn frames into fixed steps. It starts half a step in, so that a display near the step rate gets one
/// step per frame instead of alternating between none and two.
/// </summary>
sealed class StepClock
{
    const int MaxSteps = 5;

    double time = 0.5;

    /// <summary>The number of steps that are due. Any beyond the limit are dropped.</summary>
    internal int Take(double seconds)
    {
        time += seconds / GameLoop.StepSeconds;
        var steps = (int)time;
        time -= steps;
        return Math.Min(steps, MaxSteps);
    }
}
