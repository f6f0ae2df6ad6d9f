/*
 * Checks tweens whose course has a shape of its own: typed text, paths, shakes and punches. Each
 * test starts a tween, runs frames, 60 to the second, and looks at the values on the way as well
 * as at the end. Texts collects what a label shows after given numbers of frames, and the nested
 * Label is a bare target for typing.
 */
using System.Numerics;
using Engine.Tweens;

namespace Engine.Tests.Tweens;

public class MotionShapeTest : GameTest
{
    readonly Transform ship = new SceneObject("ship").Transform;

    [Fact]
    public void ATextIsTypedOverTheOldOneWithItsTagsWhole()
    {
        var label = new Label { Text = "Loading" };
        label.TypeTo("Loading...", 10 * GameLoop.StepSeconds);
        // One character is typed each frame over the old text. After six frames the old g still
        // stands, so the text seems unchanged until the eighth.
        Assert.Equal(["Loading", "Loading", "Loading."], Texts(label, 6, 1, 1));

        Tween.KillByTarget(label);
        label.Text = "old <b>one</b>";
        label.TypeTo("a <i>new</i> text", 10 * GameLoop.StepSeconds);
        // Tags take no time and are always closed. After five frames "a new" is typed, and of the
        // old "old one" the last two characters remain, still in their own tag.
        Assert.Equal(["a<i></i>ld <b>one</b>", "a <i>new</i><b>ne</b>", "a <i>new</i> text"], Texts(label, 1, 4, 5));

        label.TypeTo("<b>42</b>!", 3 * GameLoop.StepSeconds).Scrambled(Scramble.Custom, "#");
        // Places not yet typed are filled with the given character instead of the old text.
        Assert.Equal(["<b>4</b>##", "<b>42</b>#", "<b>42</b>!"], Texts(label, 1, 1, 1));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APathIsWalkedAtConstantSpeedThroughItsPoints(bool isSmooth)
    {
        Vector3[] corners = [new(300, 0, 5), new(300, 100, 5)];
        var passed = new bool[2];
        // The path leads from the ship at the origin, 300 across and 100 up. It keeps the ship's
        // own depth of 0, not the 5 of the points. Moving up is an angle of 90, which the turn of
        // -90 brings to 0 at the end.
        ship.Follow(corners, 1, isSmooth).KeepingDepth().Turning(angle: -90);
        var steps = new List<float>();
        for (var frame = 0; frame < 60; frame++)
        {
            var before = ship.Position;
            Step();
            steps.Add(Vector3.Distance(before, ship.Position));
            // A frame covers about 400 / 60 = 6.7, so a path through a corner has a frame within
            // 3.4 of it.
            for (var i = 0; i < corners.Length; i++)
                passed[i] |= Vector3.Distance(ship.Position, corners[i] with { Z = 0 }) < 5;
        }

        Assert.Equal([true, true], passed);
        Assert.Equal(new Vector3(300, 100, 0), ship.Position);
        // A frame that cuts a sharp corner is shorter by up to the root of two, about 1.41, hence
        // the wider limit for the straight path.
        Assert.InRange(steps.Max() / steps.Min(), 1, isSmooth ? 1.2f : 1.5f);
        Assert.InRange(ship.Angle, isSmooth ? -30 : -0.1f, isSmooth ? 30 : 0.1f);
    }

    [Fact]
    public void ShakesAndPunchesEndWhereTheyBegan()
    {
        var rest = new Vector3(7, 8, 9);
        ship.LocalPosition = rest;
        ship.ShakePosition(1, new Vector3(20, 5, 0), shakesPerSecond: 15);
        ship.PunchScale(new Vector3(0.5f, 0.5f, 0), 1);
        var (reach, height, scale) = (0f, 0f, 0f);
        for (var frame = 0; frame < 60; frame++)
        {
            Step();
            reach = MathF.Max(reach, MathF.Abs(ship.LocalPosition.X - rest.X));
            height = MathF.Max(height, MathF.Abs(ship.LocalPosition.Y - rest.Y));
            scale = MathF.Max(scale, ship.LocalScale.X);
        }

        // The lower limits make sure that something moved at all, the upper ones that the given
        // strength isn't exceeded. For the scale that is 1 + 0.5.
        Assert.InRange(reach, 8, 20);
        Assert.InRange(height, 1, 5);
        Assert.InRange(scale, 1.3f, 1.5f);
        // The rest is compared exactly, so no remainder of the swinging may stay behind.
        Assert.Equal((rest, Vector3.One), (ship.LocalPosition, ship.LocalScale));
    }

    static List<string> Texts(Label label, params int[] frames)
    {
        var texts = new List<string>();
        foreach (var count in frames)
        {
            // The counts add up, each going on from where the last one stopped.
            Step(count);
            texts.Add(label.Text);
        }

        return texts;
    }

    sealed class Label : ITypedText
    {
        public string Text { get; set; } = "";
        public int VisibleCharacters { get; set; }
    }
}
