using Engine;
using Engine.Drawing;

namespace Desktop.Tests;

/// <summary>What a person would see in the gallery's scenes.</summary>
public class GalleryTest : DrawnTest
{
    static readonly Color cream = new(0.98f, 0.93f, 0.88f);

    [Fact]
    public void Sorting() => Draw(() =>
    {
        var picture = Show("Sorting");

        // Where two pieces of a row overlap, the right one is seen: the heart's red over the clover's green.
        foreach (var row in new[] { 640, 240, -160 })
        {
            AssertRedder(ColorAt(picture, -40, row + 20), row);
            Assert.True(ColorAt(picture, 180, row - 80, 1) is { r: > 0.9f, b: < 0.5f }, "the flower's yellow centre");
        }

        Assert.True(ColorAt(picture, -100, -640) is { g: > 0.85f }, "the panel covers the left heart");
        AssertRedder(ColorAt(picture, 110, -640), -640);
    });

    [Fact]
    public void Slicing() => Draw(() =>
    {
        var picture = Show("Slicing");
        AssertNear(cream, ColorAt(picture, 0, 930));
        Assert.True(ColorAt(picture, 0, 480) is { r: > 0.7f, g: < 0.5f }, "the raspberry button");

        // Seven and a half clovers: the last half is there, and nothing beyond.
        Assert.True(ColorAt(picture, 460, 50, 10) is { g: > 0.5f, b: < 0.6f });
        AssertNear(cream, ColorAt(picture, 500, 50));

        // A disc filled by a third, clockwise from the top.
        Assert.True(ColorAt(picture, -190 + 40, -400 + 30) is { g: < 0.5f });
        AssertNear(cream, ColorAt(picture, -190 - 40, -400 + 30));
    });

    [Fact]
    public void Clipping() => Draw(() =>
    {
        var picture = Show("Clipping", 1);
        AssertNear(cream, ColorAt(picture, 0, 700));
        AssertNear(cream, ColorAt(picture, 0, 200));
        Assert.True(ColorAt(picture, 0, 310, 8) is { g: < 0.6f }, "the cloth in the window");
        Assert.True(ColorAt(picture, 0, -300, 50) is { b: < 0.6f }, "no drop is seen inside the cell");
    });

    [Fact]
    public void Glass() => Draw(() =>
    {
        var still = Show("Glass");
        var sharpness = Contrast(still, 500, 800);
        var blurred = Contrast(still, -800, -600);
        Assert.True(blurred < sharpness / 3, $"{blurred} behind the glass, {sharpness} above it");

        // What moves behind is seen moving.
        Pass(0.5f);
        var later = OffscreenRenderer.Capture();
        Assert.True(Difference(still, later, -800, -600) > 0.01f);
        Assert.Equal(ColorAt(still, 0, -200), ColorAt(later, 0, -200));
    });

    [Fact]
    public void Transitions() => Draw(() =>
    {
        // After one second each pattern covers half: of its alpha, of the turn, of the way.
        var picture = Show("Transitions", 1);
        var open = ColorAt(picture, -240, 600, 60);
        Assert.True(open is { r: > 0.3f and < 0.6f }, "half faded");
        AssertHalf(picture, 240, 600, (60, 0), (-60, 0));
        AssertHalf(picture, -240, 0, (-60, 0), (60, 0));
        AssertHalf(picture, 240, 0, (0, 100), (0, -100));
        AssertHalf(picture, -240, -600, (140, 260), (0, 0));
        AssertHalf(picture, 240, -600, (-60, 0), (60, 0));

        static void AssertHalf(Picture picture, float x, float y, (float X, float Y) covered, (float X, float Y) open)
        {
            Assert.True(ColorAt(picture, x + covered.X, y + covered.Y) is { r: < 0.02f }, $"{x}, {y} is open where it should be covered");
            Assert.True(ColorAt(picture, x + open.X, y + open.Y) is { r: > 0.3f }, $"{x}, {y} is covered where it should be open");
        }
    });

    [Fact]
    public void Cameras() => Draw(() =>
    {
        var picture = Show("Cameras");
        AssertRedder(ColorAt(picture, 0, 620 - 104), 0);
        Assert.True(ColorAt(picture, 0, -104) is var grey && MathF.Abs(grey.r - grey.g) < 0.02f, "the grey row");
        Assert.True(Contrast(picture, -900, -500) < Contrast(picture, 340, 740) * 0.8f, "the blurred row");
    });

    [Fact]
    public void Text() => Draw(() =>
    {
        // White figures with an outline in plum, and a line being typed.
        var picture = Show("Text", 0.5f);
        Assert.True(ColorAt(picture, -380 + 33, 225 - 30) is { g: > 0.95f }, "the three");
        var typed = Contrast(picture, -780, -500);
        Pass(2);
        Assert.True(Contrast(OffscreenRenderer.Capture(), -780, -500) > typed * 1.5f, "more was typed");

        // The smallest line is still there when its letters are six pixels high.
        OffscreenRenderer.Resize(Screen.Width / 2);
        Assert.True(ColorAt(OffscreenRenderer.Capture(), -500, 922) is { g: < 0.85f });
    });

    [Fact]
    public void Tiles() => Draw(() =>
    {
        var picture = Show("Tiles");
        AssertNear(cream, ColorAt(picture, 0, 320));
        Assert.True(ColorAt(picture, 0, 192) is { r: < 0.7f, g: < 0.45f }, "a cell");
        Assert.True(ColorAt(picture, 0, 369, 1) is { r: > 0.95f, b: < 0.82f }, "the rim of the hole");
        Pass(4);
        Assert.True(Difference(picture, OffscreenRenderer.Capture(), -500, 500) > 0.02f, "cells come and go");
    });

    [Fact]
    public void Tweens() => Draw(() =>
    {
        // All have set out from the left, each in its own way, and all arrive.
        var picture = Show("Tweens", 0.75f);
        Assert.True(ColorAt(picture, 0, 840) is { r: > 0.9f, b: < 0.5f }, "the steady one is half way");
        AssertNear(cream, ColorAt(picture, 0, 720));
        Pass(0.9f);
        picture = OffscreenRenderer.Capture();
        for (var i = 0; i < 8; i++)
            Assert.False(IsNear(cream, ColorAt(picture, 400, 840 - i * 120)), $"number {i} hasn't arrived");
    });

    [Fact]
    public void Figures() => Draw(() =>
    {
        var picture = Show("Figures");
        Pass(0.5f);
        var later = OffscreenRenderer.Capture();
        Assert.True(Difference(picture, later, 300, 900) > 0.003f, "the upper ones move");
        Assert.True(Difference(picture, later, -500, 100) > 0.003f, "the lower ones move");
    });

    [Fact]
    public void Particles() => Draw(() =>
    {
        // Confetti fills the upper part and is gone in the end, the prize begins to glow.
        var dark = ColorAt(Show("Particles"), 420, -600);
        Pass(0.5f);
        var thrown = Contrast(OffscreenRenderer.Capture(), 400, 900);
        Pass(2.4f);
        var late = OffscreenRenderer.Capture();
        Assert.True(Contrast(late, 400, 900) < thrown / 3);
        Assert.True(ColorAt(late, 420, -600) is var lit && lit.r > dark.r + 0.1f, $"{dark} became {lit}");
    });

    [Fact]
    public void Effects() => Draw(() =>
    {
        var picture = Show("Effects", 1);
        Assert.True(ColorAt(picture, -400, 740) is { r: < 0.5f }, "a dark star");
        Assert.True(ColorAt(picture, 0, 550) is var grey && MathF.Abs(grey.r - grey.g) < 0.02f, "a grey heart");

        // Half way, the light lies on the heart in the middle, and nowhere else.
        Assert.True(ColorAt(picture, 0, 250) is { g: > 0.6f }, "a heart in the light");
        Assert.True(ColorAt(picture, 200, 235) is { r: < 0.5f }, "a drop out of it");

        AssertNear(cream, ColorAt(picture, 0, -700));
        Assert.True(ColorAt(picture, -530, -400) is { r: < 0.85f }, "the sky around the part that it leaves free");
    });

    static void AssertRedder(Color color, float where) => Assert.True(color.r > color.g + 0.3f, $"{color} at {where} isn't red");

    static void AssertNear(Color expected, Color actual) => Assert.True(IsNear(expected, actual), $"{actual} instead of {expected}");

    static bool IsNear(Color one, Color other) =>
        MathF.Abs(one.r - other.r) + MathF.Abs(one.g - other.g) + MathF.Abs(one.b - other.b) < 0.03f;

    /// <summary>How much neighbouring pixels differ between two heights, on average.</summary>
    static float Contrast(Picture picture, int from, int to) => Mean(picture, from, to, (x, y) => picture[x, y].g - picture[x + 1, y].g);

    static float Difference(Picture one, Picture other, int from, int to) => Mean(one, from, to, (x, y) => one[x, y].g - other[x, y].g);

    static float Mean(Picture picture, int from, int to, Func<int, int, float> of)
    {
        var sum = 0f;
        var count = 0;
        for (var y = Screen.Height / 2 - to; y < Screen.Height / 2 - from; y += 3)
            for (var x = 0; x < picture.Width - 1; x += 3, count++)
                sum += MathF.Abs(of(x, y));

        return sum / count;
    }
}
