namespace Stage.Tests;

/// <summary>A quick sample of the search through random levels.</summary>
public class RandomLevelsTest : GameTest
{
    [Fact]
    public void SaneLevelsPassTheCheckAndAcceptedOnesPlayToTheirEnd()
    {
        var output = new StringWriter();

        var exitCode = CommandLine.Run(["random-levels", "--seeds", "1..20", "--refusals", "--jobs", "1"], output, output);

        Assert.True(exitCode == 0, output.ToString());
        Assert.Contains("sane=10 ", output.ToString());
        Assert.Matches(@"refused \d+: cell \d+,\d+: [A-Z]\w+: ", output.ToString());
    }
}
