namespace Engine;

/// <summary>What a routine yields to wait for time, a condition or another routine.</summary>
public readonly struct Wait
{
    internal enum Kind
    {
        Frame,
        Seconds,
        RealSeconds,
        Condition,
        Routine,
        FrameEnd,
    }

    internal readonly Kind kind;
    internal readonly float seconds;
    internal readonly object? subject;

    Wait(Kind kind, float seconds = 0, object? subject = null)
    {
        this.kind = kind;
        this.seconds = seconds;
        this.subject = subject;
    }

    public static Wait ForFrame => default;

    /// <summary>Until everything else of this frame is done.</summary>
    public static Wait ForFrameEnd => new(Kind.FrameEnd);

    /// <summary>Scaled seconds, at least until the next frame.</summary>
    public static Wait For(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>Real seconds, at least until the next frame.</summary>
    public static Wait ForReal(float seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>Resumes in the frame in which the other routine ends; immediately if it is null or has ended.</summary>
    public static Wait For(Routine? routine) => new(Kind.Routine, subject: routine);

    /// <summary>Waits for a condition, tested immediately and then once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, subject: condition);
}
