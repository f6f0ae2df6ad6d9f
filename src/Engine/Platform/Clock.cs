namespace Engine.Platform;

/// <summary>
/// The time of day, on two clocks: the device's, which the user can change, and a protected one that reads the device's at start-up and
/// then adds monotonic time. No other game code reads the system time, so scripts and tests can move both.
/// </summary>
public static class Clock
{
    sealed class State
    {
        internal readonly TimeSpan startUptime = Uptime.Now;
        internal DateTime start = DateTime.UtcNow;
        internal bool followsFrames;

        /// <summary>The time that was skipped on both clocks.</summary>
        internal TimeSpan skipped;

        /// <summary>How far the device's clock alone was moved.</summary>
        internal TimeSpan deviceShift;
    }

    static readonly Static<State> state = new(() => new State());

    /// <summary>The device's universal time.</summary>
    public static DateTime UtcNow =>
        (state.Value.followsFrames ? ProtectedUtcNow : DateTime.UtcNow + state.Value.skipped) + state.Value.deviceShift;

    /// <summary>The device's local time.</summary>
    public static DateTime Now => UtcNow.ToLocalTime();

    /// <summary>Universal time that ignores changes of the device's clock while the game runs.</summary>
    public static DateTime ProtectedUtcNow => state.Value.start + state.Value.skipped + Elapsed;

    /// <summary>Local time that ignores changes of the device's clock while the game runs.</summary>
    public static DateTime ProtectedNow => ProtectedUtcNow.ToLocalTime();

    static TimeSpan Elapsed => state.Value.followsFrames ? TimeSpan.FromSeconds(Time.RealNow) : Uptime.Now - state.Value.startUptime;

    /// <summary>For runs without a window: both clocks start at that time and advance with the frames, however fast these run.</summary>
    public static void FollowFrames(DateTime utcNow) =>
        state.Value = new State { followsFrames = true, start = utcNow - TimeSpan.FromSeconds(Time.RealNow) };

    /// <summary>Advances both clocks.</summary>
    public static void Advance(TimeSpan duration)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(duration, TimeSpan.Zero);
        state.Value.skipped += duration;
    }

    /// <summary>Shifts only the device's clock, as a user could.</summary>
    public static void ShiftDevice(TimeSpan shift) => state.Value.deviceShift += shift;
}
