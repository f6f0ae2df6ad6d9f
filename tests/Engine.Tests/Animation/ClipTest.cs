/*
 * Checks that a ClipPlayer moves properties, calls methods at their moments and stops where it
 * should. The constructor builds a star with a Target on itself and on a grandchild, and a one
 * second clip that drives both. Target.Hit notes the star's x position, which runs from 0 to 100,
 * so each note tells the moment at which the call came.
 */
using Engine.Animation;
using Engine.Formats;
using Engine.Storage;

namespace Engine.Tests.Animation;

public class ClipTest : WitnessTest
{
    readonly SceneObject star = new("star");
    readonly ClipPlayer player;

    public ClipTest()
    {
        Target.Note = notes.Add;
        star.AddChild("face").AddChild("eye").Add<Target>();
        star.Add<Target>();
        player = star.Add<ClipPlayer>();
        // The calls are added out of order; they must still come in order of time.
        player.clips.Add(new AnimationClip("fly")
            .Add("", "position.x", AnimationCurve.Linear(0, 0, 1, 100))
            .Add("face/eye", "Target.Level", AnimationCurve.Linear(0, 1, 1, 0))
            .Call(0.5f, "Hit").Call(0.25f, "Hit").Call(1, "Hit"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    public void EveryEventCallsOnceWithTheValuesOfItsMoment(float scale)
    {
        // At scale 100 a single step passes the whole clip, and each call must still find the
        // position of its own moment, not the final one.
        Time.Scale = scale;
        player.Play("fly");
        Assert.True(player.IsPlaying);
        Step(61);

        Assert.Equal("hit25 hit50 hit100", Notes());
        Assert.Equal(100, star.Transform.LocalPosition.X);
        // The star's own Target comes first, so index 1 is the one on the eye, reached by the path
        // "face/eye".
        Assert.Equal(0, star.FindAllInChildren<Target>()[1].Level);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void PlaysBackwardsWithoutCallsAndStopsAtTheStart()
    {
        player.clip = player.clips[0];
        // Fifteen steps are a quarter of a second, at speed -2 half a second back from the end,
        // which is x = 50.
        player.speed = -2;
        player.Time = player.Length;
        player.Play();
        Step(15);
        Assert.Equal(50, star.Transform.LocalPosition.X, 2);
        Step(16);
        Assert.Equal((0f, 0f, false), (star.Transform.LocalPosition.X, player.Time, player.IsPlaying));
        Assert.Equal("", Notes());
    }

    [Fact]
    public void AnEventThatDestroysItsObjectIsTheLast()
    {
        // Added after the "Hit" of the same moment, it runs after it. The hit at the end and all
        // further passes are lost with the object, though the clip loops.
        player.clips[0].Call(0.5f, "Leave").Loops = true;
        player.Play("fly");
        Time.Scale = 100;
        Step(2);
        Assert.Equal("hit25 hit50", Notes());
        Assert.False(star.IsAlive());
    }

    [Fact]
    public void AnUnknownClipOrMethodIsToldByNameAndChangesNothing()
    {
        player.clips[0].Call(0, "Sing");
        player.Play("fly");
        player.Play("swim");
        Step();

        Assert.Equal("fly", player.clip!.Name);
        Assert.True(player.IsPlaying);
        // The unknown clip is logged at once by Play, the unknown method only when the step
        // reaches its call, hence this order.
        Assert.Collection(log.Texts(LogLevel.Error), text => Assert.Contains("'swim'", text), text => Assert.Contains("'Sing'", text));
    }

    [Fact]
    public void APackedClipDrivesItsObject()
    {
        var sample = Path.Combine(AppContext.BaseDirectory, "Formats", "Samples", "clip.json");
        var head = star.AddChild("head");
        player.clip = new AnimationClip(StoredText.Read<ClipRecord>(File.ReadAllText(sample)));
        player.Play();
        Step(15);
        Assert.Equal(-10, head.Transform.LocalAngle, 2);
    }
}
