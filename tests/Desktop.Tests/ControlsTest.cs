using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;

namespace Desktop.Tests;

/// <summary>A person at the gallery's buttons and lists: each touch is seen on the screen.</summary>
public class ControlsTest : DrawnTest
{
    [Fact]
    public void EveryTouchIsSeen() => Draw(() =>
    {
        var before = Show("Buttons and lists");
        Assert.True(IsRed(before, 0, 680) && !IsRed(before, 300, 680), "three hearts");

        Press("Add");
        Assert.True(ColorAt(OffscreenRenderer.Capture(), -420, 850).r < ColorAt(before, -420, 850).r - 0.05f, "a pressed button is darker");
        Lift();

        Input.Press(new(Screen.Width / 2 + 340, Screen.Height / 2 + 580));
        Lift();
        Assert.True(IsRed(OffscreenRenderer.Capture(), 288, 680), "seven hearts");

        var view = Scenes.FindFirst<ScrollView>()!;
        var middle = Picking.PointOf(view.Owner);
        Input.Press(middle);
        Input.MoveTo(middle + new System.Numerics.Vector2(0, 400));
        Pass(0.2f);
        var scrolled = OffscreenRenderer.Capture();
        Lift();
        Assert.True(Difference(before, scrolled, -800) > 0.02f, "the list has moved");
        Assert.Equal(0, Difference(before, scrolled, 460));

        Press("choice");
        Lift();
        Assert.True(ColorAt(OffscreenRenderer.Capture(), 390, 150, 10) is { g: > 0.6f, r: < 0.6f }, "a tick at the chosen fabric");
    });

    static void Press(string name)
    {
        Input.Press(Picking.PointOf(Scenes.FindObject(name)!));
        Pass(0.1f);
    }

    static void Lift()
    {
        Input.Lift();
        Pass(0.3f);
    }

    static bool IsRed(Picture picture, float x, float y) => ColorAt(picture, x, y, 8) is { r: > 0.8f, g: < 0.6f };

    /// <summary>How much a line of pixels differs at a height.</summary>
    static float Difference(Picture one, Picture other, int height)
    {
        var y = Screen.Height / 2 - height;
        return Enumerable.Range(0, one.Width).Average(x => MathF.Abs(one[x, y].g - other[x, y].g));
    }
}
