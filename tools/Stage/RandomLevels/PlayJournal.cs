using System.Text.Json;

namespace Stage.RandomLevels;

/// <summary>The levels that have been played, one JSON line each, so that a long search can go on where it was stopped.</summary>
sealed class PlayJournal
{
    readonly string? file;
    readonly Dictionary<int, LevelPlays> bySeed = [];

    /// <summary>Without a file it remembers nothing.</summary>
    internal PlayJournal(string? file)
    {
        this.file = file;
        if (!File.Exists(file))
            return;

        // Whoever stopped the search may have cut the last line off.
        var lines = File.ReadAllText(file).Split('\n')[..^1];
        File.WriteAllLines(file, lines);
        foreach (var plays in lines.Select(line => JsonSerializer.Deserialize<LevelPlays>(line)!))
            bySeed[plays.Seed] = plays;
    }

    internal LevelPlays? Find(int seed) => bySeed.GetValueOrDefault(seed);

    internal void Add(LevelPlays plays)
    {
        if (file is not null)
            File.AppendAllText(file, JsonSerializer.Serialize(plays) + "\n");
    }
}
