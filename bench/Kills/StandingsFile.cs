using System.Text.Json;

namespace Bench.Kills;

/// <summary>
/// The standings of a player through all starts of her game, one a line. It lies beside her profile, whose folder is named after her kind.
/// </summary>
sealed class StandingsFile(string profile)
{
    readonly string path = profile + ".standings";

    internal PlayerKind Kind => Enum.Parse<PlayerKind>(Path.GetFileName(profile));

    internal long Length => File.Exists(path) ? new FileInfo(path).Length : 0;

    /// <summary>The file for a game that was started with these arguments.</summary>
    internal static StandingsFile Of(string[] arguments) => new(arguments[Array.IndexOf(arguments, "--profile") + 1]);

    /// <summary>What is written survives a kill.</summary>
    internal void Add(Standing standing) => File.AppendAllText(path, "\n" + JsonSerializer.Serialize(standing));

    /// <summary>All standings but those that a kill has cut off.</summary>
    internal List<Standing> Read() => File.Exists(path)
        ? [.. File.ReadAllLines(path).Where(line => line.EndsWith('}')).Select(line => JsonSerializer.Deserialize<Standing>(line)!)]
        : [];
}
