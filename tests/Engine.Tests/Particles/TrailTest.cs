using System.Numerics;
using Engine.Particles;

namespace Engine.Tests.Particles;

public class TrailTest : GameTest
{
    [Fact]
    public void ItShowsTheWayOfTheLastMomentsAndForgetsAllWhenCleared()
    {
        var trail = new SceneObject("comet").Add<Trail>();
        trail.time = 0.5f;
        trail.width = 0;
        for (var x = 0; x <= 600; x += 10)
        {
            trail.Transform.Position = new Vector3(x, 0, 0);
            Step();
        }

        // 30 frames of 10 units each.
        Assert.Equal(600, trail.Bounds.Max.X);
        Assert.Equal(300, trail.Bounds.Min.X, 0.1f);

        trail.Clear();
        Assert.True(trail.IsEmpty);
        trail.Transform.Position = new Vector3(-1000, 0, 0);
        Step(2);
        Assert.Equal(0, trail.Bounds.Width);

        trail.Transform.Position = new Vector3(-900, 0, 0);
        Step();
        Assert.Equal(100, trail.Bounds.Width);
        Step(15);
        Assert.Equal(100, trail.Bounds.Width);
        Step(20);
        Assert.True(trail.IsEmpty);
    }
}
