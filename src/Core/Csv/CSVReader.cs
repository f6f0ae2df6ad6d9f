using Modules.Logging;

namespace Modules.Csv;

/// <summary>
/// Reads and writes comma-separated text in a dialect of its own, in which a JSON text fits into one field: a comma right after
/// a double quote separates nothing. Fields that are quoted in the standard way are not kept together.
/// </summary>
public static class CSVReader
{
    /// <summary>A line that contains this anywhere is dropped.</summary>
    public const string COMMENT_KEY = "[@comment]";

    const string TextsFolder = "Assets/Resources/Texts/";
    const string Quote = "\"";
    const string EscapedComma = "\",\"";

    /// <summary>The lines without comments. A carriage return stays at the end of its line.</summary>
    public static string[] SplitCsvGridByRows(string csvText) =>
        [.. csvText.Split('\n').Where(line => !line.Contains(COMMENT_KEY, StringComparison.Ordinal))];

    /// <summary>The fields of a line. A comma at the very end stays in the last field.</summary>
    public static string[] SplitCsvLine(string line)
    {
        var text = line.Replace(Quote + Quote, Quote);
        var fields = new List<string>();
        var start = 0;
        for (var i = 0; i < text.Length - 1; i++)
        {
            if (text[i] != ',' || i > 0 && text[i - 1] == '"')
                continue;

            fields.Add(text[start..i]);
            start = i + 1;
        }

        if (start < text.Length)
            fields.Add(text[start..]);
        return [.. fields.Select(field => field.Replace(EscapedComma, ","))];
    }

    /// <summary>The fields as [column, row], with one more column and row than the data has. Unused cells are null.</summary>
    public static string?[,] SplitCsvGrid(string csvText)
    {
        var rows = Array.ConvertAll(SplitCsvGridByRows(csvText), SplitCsvLine);
        var columnCount = rows.Select(row => row.Length).DefaultIfEmpty().Max();
        var grid = new string?[columnCount + 1, rows.Length + 1];
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[y].Length; x++)
                grid[x, y] = rows[y][x];

        return grid;
    }

    /// <summary>Logs every row whose first field is not empty.</summary>
    public static void DebugOutputGrid(string?[,] grid)
    {
        var columns = Enumerable.Range(0, grid.GetUpperBound(0));
        foreach (var y in Enumerable.Range(0, grid.GetUpperBound(1)))
            if (!string.IsNullOrEmpty(grid[0, y]))
                CustomDebug.Log(string.Concat(columns.Select(x => grid[x, y] + ", ")));
    }

    /// <summary>Escapes a JSON text so that <see cref="SplitCsvLine"/> returns it as one field.</summary>
    public static string GetJsonStringWithCsvFormat(string json) => json.Replace(Quote, Quote + Quote).Replace(",", EscapedComma);

    /// <summary>Replaces the file with one line for each entry.</summary>
    public static void SaveCSV(Dictionary<string, string> keysData, string path) =>
        File.WriteAllLines(path, keysData.Select(entry => LineOf(entry.Key, entry.Value)));

    /// <summary>For editing tools: appends a line to a text table of the project in the working directory.</summary>
    public static void SaveLineToCSV(string key, string value, string fileName)
    {
        Directory.CreateDirectory(TextsFolder);
        File.AppendAllLines($"{TextsFolder}{fileName}.csv", [LineOf(key, value)]);
    }

    static string LineOf(string key, string value) => $"{key},{value}";
}
