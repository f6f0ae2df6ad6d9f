using System.Globalization;
using System.Text.RegularExpressions;

namespace Stage;

/// <summary>Reads the durations of scripts: a sign, then numbers with the units d, h, m and s, such as "+8d" or "-1h30m".</summary>
static partial class Durations
{
    [GeneratedRegex(@"^(?<sign>[+-])(?:(?<amount>\d{1,5})(?<unit>[dhms]))+$")]
    private static partial Regex Pattern { get; }

    /// <summary>The duration, or null if the text is not one.</summary>
    internal static TimeSpan? Read(string text)
    {
        var match = Pattern.Match(text);
        if (!match.Success)
            return null;

        var seconds = match.Groups["amount"].Captures.Zip(match.Groups["unit"].Captures,
            (amount, unit) => long.Parse(amount.Value, CultureInfo.InvariantCulture) * SecondsIn(unit.Value)).Sum();
        return TimeSpan.FromSeconds(match.Groups["sign"].Value == "-" ? -seconds : seconds);
    }

    static long SecondsIn(string unit) => unit switch
    {
        "d" => TimeSpan.SecondsPerDay,
        "h" => TimeSpan.SecondsPerHour,
        "m" => TimeSpan.SecondsPerMinute,
        _ => 1,
    };
}
