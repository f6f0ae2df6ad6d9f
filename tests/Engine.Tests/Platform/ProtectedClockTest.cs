using System.Diagnostics;
using Engine.Platform;

namespace Engine.Tests.Platform;

public class ProtectedClockTest : GameTest
{
    [Fact]
    public void WithAWindowItKeepsThePaceOfRealTime()
    {
        const int Tolerance = 10;
        StaticState.Reset();
        var around = Stopwatch.StartNew();
        var start = Clock.ProtectedUtcNow;

        Thread.Sleep(50);
        var elapsed = Clock.ProtectedUtcNow - start;

        Assert.InRange(elapsed.TotalMilliseconds, 50 - Tolerance, around.Elapsed.TotalMilliseconds + Tolerance);
    }
}
