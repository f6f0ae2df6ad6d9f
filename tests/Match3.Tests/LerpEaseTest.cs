using Modules.Match3.LerpEase;

namespace Modules.Match3.Tests;

public sealed class LerpEaseTest
{
    [Fact]
    public void CubicEaseOutHasGoneSevenEighthsAtHalfTime() => Assert.Equal(10 + 7, Cubic.EaseOut(1, 10, 8, 2));

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    [InlineData(1.4f)]
    [InlineData(2)]
    public void WithTheUsualSwingTheAdjustableFormsAreThePlainOnes(float t)
    {
        Assert.Equal(Back.EaseIn(t, 10, -8, 2), Back.EaseIn(t, 10, -8, 2, s: 1.70158f), tolerance: 0.001f);
        Assert.Equal(Back.EaseOut(t, 10, -8, 2), Back.EaseOut(t, 10, -8, 2, s: 1.70158f), tolerance: 0.001f);
        Assert.Equal(Elastic.EaseIn(t, 10, -8, 2), Elastic.EaseIn(t, 10, -8, 2, a: 0, p: 0.6f), tolerance: 0.001f);
        Assert.Equal(Elastic.EaseOut(t, 10, -8, 2), Elastic.EaseOut(t, 10, -8, 2, a: 0, p: 0.6f), tolerance: 0.001f);
    }
}
