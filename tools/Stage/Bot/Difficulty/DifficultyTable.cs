namespace Stage.Bot;

/// <summary>The figures behind a chart, kept as a CSV file so that single levels can be measured again.</summary>
static class DifficultyTable
{
    const string Header = "level,skill,plays,wins,median moves left";

    /// <summary>Replaces or adds the measured rows in the file, and returns all its rows in the order of the levels.</summary>
    internal static List<LevelFigures> Update(string file, IEnumerable<LevelFigures> measured)
    {
        var stored = File.Exists(file) ? File.ReadLines(file).Skip(1).Select(Parse) : [];
        List<LevelFigures> rows =
        [
            .. measured.Concat(stored).DistinctBy(row => (row.Level, row.Skill))
                .OrderBy(row => row.Level.Length).ThenBy(row => row.Level, StringComparer.Ordinal).ThenBy(row => row.Skill),
        ];
        File.WriteAllLines(file, rows.Select(Format).Prepend(Header));
        return rows;
    }

    static string Format(LevelFigures row) => $"{row.Level},{row.Skill},{row.Plays},{row.Wins},{row.MedianMovesLeft}";

    static LevelFigures Parse(string line) => line.Split(',') is [var level, var skill, var plays, var wins, var median]
        ? new LevelFigures(level, Enum.Parse<SkillKind>(skill), int.Parse(plays), int.Parse(wins), median == "" ? null : double.Parse(median))
        : throw new InvalidDataException($"'{line}' is not a row of a difficulty table, which has the columns {Header}.");
}
