namespace Engine.Interface;

/// <summary>The motion of a scrolled content along one axis: how it is let go, glides on, and springs back to its ends.</summary>
sealed class ScrollInertia
{
    /// <summary>Units a second below which nobody sees a motion.</summary>
    const float Slow = 20;

    /// <summary>A motion that a finger stops, without pressing what happens to pass below it.</summary>
    const float Fast = 200;

    const float Friction = 2;
    const float SpringRate = 15;

    /// <summary>The way to a place to rest is longer, and softer.</summary>
    const float SettlingRate = 9;

    /// <summary>Seconds that a throw counts for in the choice of that place.</summary>
    const float Foresight = 0.15f;

    float speed;
    float last;
    float push;

    /// <summary>The place to rest that it is on its way to; none where friction decides.</summary>
    float? goal;

    internal bool IsMoving => speed != 0 || push != 0 || goal is not null;

    internal bool IsFast => MathF.Abs(speed) > Fast || MathF.Abs(push) > Slow;

    internal void Stop()
    {
        speed = push = 0;
        goal = null;
    }

    /// <summary>Moves on by a distance, soon but not at once.</summary>
    internal void Push(float distance)
    {
        speed = 0;
        push += distance;
    }

    /// <summary>A finger takes hold.</summary>
    internal void Take(float offset)
    {
        Stop();
        last = offset;
    }

    /// <summary>Follows the finger, to go on at its speed. One jerk between two frames counts little.</summary>
    internal void Follow(float offset, float seconds)
    {
        if (seconds > 0)
            speed = float.Lerp((offset - last) / seconds, speed, MathF.Exp(-20 * seconds));
        last = offset;
    }

    /// <summary>Let go, it comes to rest at a multiple of the step: the next one at least, if it was thrown.</summary>
    internal void Settle(float offset, float step)
    {
        var place = offset / step;
        var rest = MathF.Round((offset + speed * Foresight) / step);
        if (speed > Fast)
            rest = MathF.Max(rest, MathF.Floor(place) + 1);
        else if (speed < -Fast)
            rest = MathF.Min(rest, MathF.Ceiling(place) - 1);
        goal = rest * step;
    }

    /// <summary>Goes on by so many places to rest.</summary>
    internal void Skip(float offset, float range, float step, int count) =>
        goal = Math.Clamp((MathF.Round((goal ?? offset) / step) + count) * step, 0, range);

    /// <summary>The place where the finger has a content that it draws beyond its ends: it follows less and less.</summary>
    internal static float Resist(float offset, float range, float window)
    {
        var end = Math.Clamp(offset, 0, range);
        var beyond = (offset - end) * 0.55f;
        return end + beyond / (1 + MathF.Abs(beyond) / window);
    }

    /// <summary>The place a moment later, when nobody holds it.</summary>
    internal float Move(float offset, float range, float seconds)
    {
        if (push != 0)
            return Math.Clamp(offset + TakePush(seconds), 0, range);

        var end = Math.Clamp(goal ?? offset, 0, range);
        if (goal is null && offset == end)
            speed *= MathF.Exp(-Friction * seconds);
        else
            Spring(offset - end, goal is null ? SpringRate : SettlingRate, seconds);

        var isAtRest = MathF.Abs(speed) < Slow && MathF.Abs(offset - end) < 0.5f;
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
