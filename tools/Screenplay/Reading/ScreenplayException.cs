namespace Screenplay;

/// <summary>A mistake in the line that is being read. Reading goes on with the next one.</summary>
sealed class ScreenplayException(string message) : Exception(message)
{
    /// <summary>More names than these would bury the message.</summary>
    const int MostNamesListed = 40;

    internal static ScreenplayException Unknown(string kind, string name, IEnumerable<string> known)
    {
        var names = known.Order(StringComparer.Ordinal).ToList();
        var list = string.Join(", ", names.Take(MostNamesListed)) + (names.Count > MostNamesListed ? ", ..." : "");
        return new ScreenplayException($"unknown {kind} '{name}'" + (names.Count > 0 ? $"; there are: {list}" : ""));
    }
}
