/*
 * Checks the camera's conversions between screen and world, the canvas that fits itself to a
 * camera's view, and the callbacks for coming into and going out of sight. The expected numbers
 * rest on a screen of 1080 x 1920 and on the camera that DrawingTest puts at z = -1000.
 */
using System.Numerics;
using Engine.Drawing;

namespace Engine.Tests.Drawing;

public class CameraTest : DrawingTest
{
    [Fact]
    public void PointsOfTheScreenAndTheWorldBelongTogether()
    {
        // The world's origin lies in the middle of the screen, and z is the distance from the
        // camera, here 0 + 1000.
        Assert.Equal(new Vector3(540, 960, 1000), camera.WorldToScreen(Vector3.Zero));
        AssertNear(new Vector3(640, 760, 990), camera.WorldToScreen(new Vector3(100, -200, -10)));

        camera.isPerspective = true;
        camera.Transform.LocalPosition = new Vector3(30, 0, -500);
        // At a distance of 500 the view is 2 * 500 * tan(30°) = 577.35 high. Half of that above
        // the middle meets the upper edge, 1920.
        Assert.Equal(577.35f, camera.HeightAt(0), 0.01f);
        Assert.Equal(1920, camera.WorldToScreen(new Vector3(30, 577.35f / 2, 0)).Y, 0.01f);

        camera.Transform.LocalAngle = 20;
        camera.target = new RenderTexture(400, 300);
        var point = new Vector3(120, -40, 70);
        AssertNear(point, camera.ScreenToWorld(camera.WorldToScreen(point)));
    }

    [Fact]
    public void ACanvasFillsTheViewOfItsCamera()
    {
        var canvas = AddCanvas("canvas", null);
        AddImage(canvas, "all").RectTransform.Stretch();
        canvas.Camera = camera;
        Assert.Equal(new Rect(new Vector2(-540, -960), new Vector2(540, 960)), DrawnBounds());

        camera.Transform.LocalPosition = new Vector3(300, 50, -500);
        camera.isPerspective = true;
        Step();
        // The same height as in the test above, so the canvas lies 500 in front of the camera.
        Assert.Equal(577.35f, DrawnBounds().Height, 0.1f);
        Assert.Equal(new Vector2(300, 50), DrawnBounds().Center);
    }

    [Fact]
    public void ComponentsHearWhetherACameraSeesThemWithoutAnyWindow()
    {
        var sprite = AddSprite("sprite");
        sprite.Owner.Add<Watcher>().note = notes.Add;
        Step(2);
        Assert.Equal("seen", Notes());

        camera.Enabled = false;
        Step(2);
        Assert.Equal("unseen", Notes());
        Assert.False(sprite.IsVisible);

        camera.Enabled = true;
        // The layers are a bit mask: 2 means layer 1. The sprite stays unseen until it moves
        // there, and no second "unseen" is told meanwhile.
        camera.layers = 2;
        Step();
        Assert.Equal("", Notes());
        sprite.Owner.Layer = 1;
        Step();
        Assert.Equal("seen", Notes());
        Assert.Equal(0, Allocated(() => Step()));
        sprite.Owner.SetActive(false);
        Step();
        Assert.Equal("unseen", Notes());
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");

    /// <summary>
    /// The note must be set before the first step, since both callbacks call it without a check.
    /// </summary>
    sealed class Watcher : Component
    {
        public Action<string>? note;

        protected override void OnBecameVisible() => note!("seen");

        protected override void OnBecameInvisible() => note!("unseen");
    }
}
