using Engine;
using Quenlith.Downloading;
using Quenlith.Downloading.RoutineChains;

namespace Stage.Tests.Downloading;

public sealed class TransferRulesTest : GameTest
{
    [Theory]
    [InlineData(512, 0, 11, "min speed")]
    [InlineData(0, 0, 21, "time no bytes")]
    [InlineData(512, 100, 13, "min speed")]
    [InlineData(0, 1, 0, "")]
    public void ATransferIsCutOffOnlyAfterItsGraceTime(float minSpeed, int bytesASecond, int second, string reason)
    {
        var watch = new StallWatch(new SeverableDownloadSettings { minDownloadSpeed = minSpeed });
        var cut = Enumerable.Range(1, 60).Select(time => (Time: time, Reason: watch.Advance(1, time * bytesASecond)))
            .FirstOrDefault(check => check.Reason is not null);
        Assert.Equal(second, cut.Time);
        Assert.StartsWith(reason, cut.Reason ?? "");
    }

    [Fact]
    public void AChainRunsBunchAfterBunchPastFailuresAndAStaleWaitForItEnds()
    {
        var notes = new List<string>();
        IEnumerator<Wait> Work(string name, int frames)
        {
            notes.Add(name);
            for (var i = 0; i < frames; i++)
                yield return Wait.ForFrame;
            notes.Add("/" + name);
            throw new InvalidOperationException("The work has failed.");
        }

        var chain = RoutineChain.Start.Parallel(2, [Work("a", 3), Work("b", 1), Work("c", 1)]).Call(() => notes.Add("end"));
        var stale = chain.AsRoutine();
        Step(20);
        Assert.Equal("a b /b /a c /c end", string.Join(" ", notes));

        Assert.Same(chain, RoutineChain.Start.Wait(100));
        Assert.False(RoutineChain.Instance.StartRoutine(stale).IsRunning);
    }
}
