namespace Screenplay;

/// <summary>An error in the current line. Reading continues with the next one.</summary>
sealed class ScreenplayException(string message) : Exception(message)
{
    /// <summary>More names than these would bury the message.</summary>
    const int MaxNamesListed = 40;

    internal static ScreenplayException Unknown(string kind, string name, IEnumerable<string> known)
    {
        var names = known.Order(StringComparer.Ordinal).ToList();
        var list = string.Join(", ", names.Take(MaxNamesListed)) + (names.Count > MaxNamesListed ? ", ..." : "");
        return new ScreenplayException($"unknown {kind} '{name}'" + (names.Count > 0 ? $"; there are: {list}" : ""));
    }
}
