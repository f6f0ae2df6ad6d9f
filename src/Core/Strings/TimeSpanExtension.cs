namespace Modules.Strings;

/// <summary>Time spans as the game shows them.</summary>
public static class TimeSpanExtension
{
    /// <summary>Hours, minutes and seconds without the days.</summary>
    public static string ToHHMMSS(this TimeSpan span) =>
        span > TimeSpan.Zero ? $"{span.Hours:D2}:{span.Minutes:D2}:{span.Seconds:D2}" : "00:00:00";

    public static string ToHHMM(this TimeSpan span) => span > TimeSpan.Zero ? $"{span.Hours:D2}:{span.Minutes:D2}" : "00:00";

    public static string ToMMSS(this TimeSpan span) => span > TimeSpan.Zero ? $"{span.Minutes:D2}:{span.Seconds:D2}" : "00:00";

    /// <summary>Minutes, which may exceed 59, and seconds. Days are ignored.</summary>
    public static string ToTimerString(this TimeSpan span) => $"{span.Hours * 60 + span.Minutes:D2}:{span.Seconds:D2}";

    /// <summary>Hours, which may exceed 23, minutes and seconds.</summary>
    public static string ToShortTimeString(this TimeSpan span) =>
        $"{span.Days * 24 + span.Hours}:{span.Minutes:D2}:{span.Seconds:D2}";
}
