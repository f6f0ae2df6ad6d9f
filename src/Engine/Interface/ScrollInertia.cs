namespace Engine.Interface;

/// <summary>Scrolling along one axis: inertia after a drag, snapping, and the spring back from beyond the ends.</summary>
sealed class ScrollInertia
{
    /// <summary>The speed, in units a second, below which the motion stops.</summary>
    const float StopSpeed = 20;

    /// <summary>Above this speed a touch only stops the motion, without pressing what lies below.</summary>
    const float FlingSpeed = 200;

    const float Friction = 2;
    const float SpringRate = 15;

    /// <summary>The spring rate for snapping, which is softer because the distances are longer.</summary>
    const float SettlingRate = 9;

    /// <summary>Seconds by which the release speed is projected to choose the snap position.</summary>
    const float LookAheadSeconds = 0.15f;

    float speed;
    float lastOffset;
    float push;

    /// <summary>The snap position that it is heading for; null while it coasts.</summary>
    float? snapTarget;

    internal bool IsMoving => speed != 0 || push != 0 || snapTarget is not null;

    internal bool IsFast => MathF.Abs(speed) > FlingSpeed || MathF.Abs(push) > StopSpeed;

    internal void Stop()
    {
        speed = push = 0;
        snapTarget = null;
    }

    /// <summary>Scrolls by a distance, smoothly.</summary>
    internal void Push(float distance)
    {
        speed = 0;
        push += distance;
    }

    /// <summary>Begins a drag.</summary>
    internal void Take(float offset)
    {
        Stop();
        lastOffset = offset;
    }

    /// <summary>Tracks the finger's smoothed speed for the release.</summary>
    internal void Follow(float offset, float seconds)
    {
        if (seconds > 0)
            speed = float.Lerp((offset - lastOffset) / seconds, speed, MathF.Exp(-20 * seconds));
        lastOffset = offset;
    }

    /// <summary>Snaps to a multiple of the step after a release; a fling moves at least to the next one.</summary>
    internal void Settle(float offset, float step)
    {
        var steps = offset / step;
        var rest = MathF.Round((offset + speed * LookAheadSeconds) / step);
        if (speed > FlingSpeed)
            rest = MathF.Max(rest, MathF.Floor(steps) + 1);
        else if (speed < -FlingSpeed)
            rest = MathF.Min(rest, MathF.Ceiling(steps) - 1);
        snapTarget = rest * step;
    }

    /// <summary>Moves on by a number of snap positions.</summary>
    internal void Skip(float offset, float range, float step, int count) =>
        snapTarget = Math.Clamp((MathF.Round((snapTarget ?? offset) / step) + count) * step, 0, range);

    /// <summary>The rubber-band offset of content dragged beyond its ends.</summary>
    internal static float Resist(float offset, float range, float viewport)
    {
        var end = Math.Clamp(offset, 0, range);
        var beyond = (offset - end) * 0.55f;
        return end + beyond / (1 + MathF.Abs(beyond) / viewport);
    }

    /// <summary>The offset after one frame without a finger on it.</summary>
    internal float Move(float offset, float range, float seconds)
    {
        if (push != 0)
            return Math.Clamp(offset + TakePush(seconds), 0, range);

        var end = Math.Clamp(snapTarget ?? offset, 0, range);
        if (snapTarget is null && offset == end)
            speed *= MathF.Exp(-Friction * seconds);
        else
            Spring(offset - end, snapTarget is null ? SpringRate : SettlingRate, seconds);

        var isAtRest = MathF.Abs(speed) < StopSpeed && MathF.Abs(offset - end) < 0.5f;
        if (isAtRest)
            Stop();
        return isAtRest ? end : offset + speed * seconds;
    }

    void Spring(float distance, float rate, float seconds) => speed -= (rate * rate * distance + 2 * rate * speed) * seconds;

    float TakePush(float seconds)
    {
        var step = MathF.Abs(push) < 0.5f ? push : push * (1 - MathF.Exp(-SpringRate * seconds));
        push -= step;
        return step;
    }
}
