/*
 * Checks the values of AnimationCurve before, at, between and after its keys.
 */
using Engine.Animation;

namespace Engine.Tests.Animation;

public class AnimationCurveTest
{
    [Fact]
    public void EndValuesHoldAndKeysOfOneTimeMakeAJump()
    {
        var stairs = new AnimationCurve(new Keyframe(0, 1), new Keyframe(1, 1), new Keyframe(1, 3), new Keyframe(2, 3));
        // At time 1 the later of the two keys counts, so the value is 3 there and still 1 just
        // before.
        Assert.Equal([1, 1, 3, 3], new[] { -5, 0.999f, 1, 7 }.Select(stairs.Evaluate));

        var one = new AnimationCurve(new Keyframe(1, 1), new Keyframe(1, 1));
        Assert.Equal([1, 1, 1], new[] { 0f, 1, 2 }.Select(one.Evaluate));
    }

    [Fact]
    public void SlopesShapeTheWayBetweenKeys()
    {
        Assert.Equal(0.3f, AnimationCurve.Linear().Evaluate(0.3f), 6);
        // The smooth curve is 3t² - 2t³, which gives 0.12 - 0.016 = 0.104 at 0.2.
        Assert.Equal(0.104f, AnimationCurve.Smooth((0, 0), (1, 1)).Evaluate(0.2f), 6);
        // Slopes of 5 and -5 over two seconds lift the middle to 2 * (5 + 5) / 8 = 2.5, halved
        // here.
        Assert.Equal(1.25f, new AnimationCurve(new Keyframe(0, 0, 0, 5), new Keyframe(2, 0, -5)).Evaluate(1) / 2, 6);
        // An infinite slope holds the value until the next key is reached.
        var held = new AnimationCurve(new Keyframe(0, 2, 0, float.PositiveInfinity), new Keyframe(1, 5));
        Assert.Equal((2, 5), (held.Evaluate(0.9f), held.Evaluate(1)));
    }
}
