namespace Stage.Tests;

/// <summary>Plays the game by all scripts in the folder beside this file. Each can also be played by hand: ./stage FILE.</summary>
public class PlayTest : GameTest
{
    public static TheoryData<string> Scripts =>
        [.. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Scripts")).Select(file => Path.GetFileName(file))];

    [Theory]
    [MemberData(nameof(Scripts))]
    public void TheGameCanBePlayed(string script)
    {
        var failures = new StringWriter();
        CommandLine.Run([Path.Combine(AppContext.BaseDirectory, "Scripts", script)], TextWriter.Null, failures);
        Assert.True(failures.ToString() == "", failures.ToString());
    }
}
