namespace Engine.Sound;

/// <summary>A linear ramp of a value, in real time.</summary>
struct Fade(float value)
{
    float from = value;
    float to = value;
    float seconds;
    float elapsed;

    internal readonly float Value => elapsed >= seconds ? to : float.Lerp(from, to, elapsed / seconds);

    internal void MoveTo(float target, float duration)
    {
        from = Value;
        to = target;
        seconds = duration;
        elapsed = 0;
    }

    internal void Advance(float time) => elapsed = Math.Min(elapsed + time, seconds);
}
