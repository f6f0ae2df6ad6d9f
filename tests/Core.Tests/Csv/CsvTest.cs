/*
 * Checks how comma-separated text is split, saved and laid out as a grid, with files kept in the
 * test's own folder.
 */
using Engine;
using Modules.Csv;

namespace Core.Tests.Csv;

public class CsvTest : GameTest
{
    /// <summary>
    /// Quotes do not protect a comma, a comma at the very end stays in the last field, and an empty
    /// line has no fields.
    /// </summary>
    [Theory]
    [InlineData("a,b,c", "a", "b", "c")]
    [InlineData("a,,b", "a", "", "b")]
    [InlineData("a,", "a,")]
    [InlineData(",a", "", "a")]
    [InlineData("\"a,b\"", "\"a", "b\"")]
    [InlineData("")]
    public void LinesSplitAtCommas(string line, params string[] fields) => Assert.Equal(fields, CSVReader.SplitCsvLine(line));

    [Fact]
    public void AJsonTextSurvivesTheWayThroughAFile()
    {
        const string Json = """{"a":"x, y","b":[1,2],"c":""}""";
        var path = Path.Combine(folder, "texts.csv");
        File.WriteAllText(path, "an older and much longer content of this very file, which must be gone afterwards");

        CSVReader.SaveCSV(new() { ["key"] = CSVReader.GetJsonStringWithCsvFormat(Json) }, path);

        // The first byte is that of the key, so no byte order mark precedes it.
        Assert.Equal((byte)'k', File.ReadAllBytes(path)[0]);
        Assert.Equal(["key", Json], CSVReader.SplitCsvLine(Assert.Single(File.ReadAllLines(path))));
    }

    [Fact]
    public void AGridDropsCommentsAndHasASpareRowAndColumn()
    {
        var grid = CSVReader.SplitCsvGrid("a,b,c\nsome [@comment] note\nd");
        CSVReader.DebugOutputGrid(grid);

        // The first index is the column: three columns and two kept rows give 4 by 3.
        Assert.Equal(new[,] { { "a", "d", null }, { "b", null, null }, { "c", null, null }, { null, null, null } }, grid);
        Assert.Equal(["a, b, c, ", "d, , , "], log.Texts(LogLevel.Info));
    }
}
