namespace Engine.Sound;

/// <summary>A linear ramp of a value, in real time, which may begin after a delay.</summary>
struct Fade(float value)
{
    float from = value;
    float to = value;
    float seconds;

    /// <summary>Negative during the delay.</summary>
    float elapsed;

    internal readonly float Value => elapsed >= seconds ? to : elapsed <= 0 ? from : float.Lerp(from, to, elapsed / seconds);

    internal void MoveTo(float target, float duration, float delay)
    {
        from = Value;
        to = target;
        seconds = duration;
        elapsed = -delay;
    }

    internal void Advance(float time) => elapsed = Math.Min(elapsed + time, seconds);
}
