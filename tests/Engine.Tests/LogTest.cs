/*
 * Sends the log to a writer that throws on every line and checks that both entries still reach the
 * test's own record.
 */
namespace Engine.Tests;

public sealed class LogTest : GameTest
{
    [Fact]
    public void AnOutputThatCannotBeWrittenEndsNothing()
    {
        Log.Output = new FullDisk();

        Log.Info("first");
        Log.Info("second");

        Assert.Equal(["first", "second"], log.Texts(LogLevel.Info));
    }

    sealed class FullDisk : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("No space left on device");
    }
}
