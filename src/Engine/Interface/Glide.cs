namespace Engine.Interface;

/// <summary>The motion of a scrolled content along one axis: how it is let go, glides on, and springs back to its ends.</summary>
sealed class Glide
{
    /// <summary>Units a second below which nobody sees a motion.</summary>
    const float Slow = 20;

    /// <summary>A motion that a finger stops, without pressing what happens to pass below it.</summary>
    const float Fast = 200;

    const float Friction = 2;
    const float SpringRate = 15;

    float speed;
    float last;
    float push;

    internal bool IsMoving => speed != 0 || push != 0;

    internal bool IsFast => MathF.Abs(speed) > Fast || MathF.Abs(push) > Slow;

    internal void Stop() => speed = push = 0;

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

        var end = Math.Clamp(offset, 0, range);
        if (offset == end)
            speed *= MathF.Exp(-Friction * seconds);
        else
            speed -= (SpringRate * SpringRate * (offset - end) + 2 * SpringRate * speed) * seconds;

        var isAtRest = MathF.Abs(speed) < Slow && MathF.Abs(offset - end) < 0.5f;
        if (isAtRest)
            speed = 0;
        return isAtRest ? end : offset + speed * seconds;
    }

    float TakePush(float seconds)
    {
        var step = MathF.Abs(push) < 0.5f ? push : push * (1 - MathF.Exp(-SpringRate * seconds));
        push -= step;
        return step;
    }
}
