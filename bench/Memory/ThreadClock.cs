using System.Runtime.InteropServices;

namespace Bench.Memory;

/// <summary>The processor time of the calling thread, which other work on the machine doesn't lengthen. For Linux only.</summary>
sealed partial class ThreadClock : TimeProvider
{
    const int ThreadProcessorTime = 3;
    const long Nanoseconds = 1_000_000_000;

    /// <summary>Elsewhere the time that passes.</summary>
    internal static TimeProvider ForThisMachine => OperatingSystem.IsLinux() ? new ThreadClock() : System;

    public override long TimestampFrequency => Nanoseconds;

    public override long GetTimestamp()
    {
        _ = ReadClock(ThreadProcessorTime, out var time);
        return time.Seconds * Nanoseconds + time.Nanoseconds;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Moment time);

    struct Moment
    {
        internal long Seconds;
        internal long Nanoseconds;
    }
}
