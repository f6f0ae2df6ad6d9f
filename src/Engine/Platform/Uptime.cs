using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>A monotonic clock that includes the time the computer sleeps. A <see cref="Stopwatch"/> does that only on Windows.</summary>
static class Uptime
{
    const int LinuxBootTimeClock = 7;
    const int MacMonotonicClock = 6;

    /// <summary>Counts from an arbitrary start.</summary>
    internal static TimeSpan Now =>
        OperatingSystem.IsLinux() && TryRead(LinuxBootTimeClock, out var time) || OperatingSystem.IsMacOS() && TryRead(MacMonotonicClock, out time)
            ? time
            : Stopwatch.GetElapsedTime(0);

    static bool TryRead(int clock, out TimeSpan time)
    {
        var isRead = ClockGetTime(clock, out var value) == 0;
        time = new TimeSpan(value.Seconds * TimeSpan.TicksPerSecond + value.Nanoseconds / TimeSpan.NanosecondsPerTick);
        return isRead;
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    static extern int ClockGetTime(int clock, out TimeSpec time);

    readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);
}
