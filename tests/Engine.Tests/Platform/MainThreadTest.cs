using Engine.Platform;

namespace Engine.Tests.Platform;

public class MainThreadTest : GameTest
{
    [Fact]
    public void PostedCallsRunInOrderAndNewOnesWaitForTheNextFrame()
    {
        var calls = new List<string>();
        MainThread.Post(() => throw new InvalidOperationException("broken"));
        new Thread(() => MainThread.Post(() =>
        {
            calls.Add($"first on {Environment.CurrentManagedThreadId}");
            MainThread.Post(() => calls.Add("next frame"));
        })).Start();
        WaitForBackground(() => { MainThread.RunPosted(); return calls.Count > 0; });

        Assert.Equal([$"first on {Environment.CurrentManagedThreadId}"], calls);
        Assert.Contains("broken", Assert.Single(log.Texts(LogLevel.Error)));
        MainThread.RunPosted();
        Assert.Equal("next frame", calls[^1]);
    }
}
