namespace Stage.Tests.Stories;

public class ReadTest : GameTest
{
    /// <summary>The other stories are left to ./stage read.</summary>
    [Fact]
    public void EveryStateOfTheFirstStoryIsReachedWithoutAFault()
    {
        var output = new StringWriter();

        var exitCode = CommandLine.Run(["read", "velvetPromise"], output, output);

        Assert.Matches(@"^velvetPromise states=(\d+)/\1 faults=0\s*$", output.ToString());
        Assert.Equal(0, exitCode);
    }
}
