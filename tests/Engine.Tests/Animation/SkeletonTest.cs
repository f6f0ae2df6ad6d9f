/*
 * Plays the sample skeleton and checks its bones, drawn parts, tracks and the order of what it
 * tells. The constructor registers a sprite for each part, loads the data and adds listeners that
 * note the name of an animation at its end and "animation:event" with a number at an event. Tests
 * that add a listener of their own therefore have the note written first. Many run at time scale
 * 100, where one step spans 1.67 seconds and so several events and ends.
 */
using System.Numerics;
using Engine.Animation;
using Engine.Drawing;
using Engine.Formats;
using Engine.Storage;

namespace Engine.Tests.Animation;

public class SkeletonTest : WitnessTest
{
    readonly SkeletonAnimator waver;

    public SkeletonTest()
    {
        var sample = Path.Combine(AppContext.BaseDirectory, "Formats", "Samples", "skeleton.json");
        var data = new SkeletonData(StoredText.Read<SkeletonRecord>(File.ReadAllText(sample)));
        foreach (var part in new[] { "body", "body_red", "arm" })
            Resources.Register("Waver/" + part, () => new Sprite(new Texture(new Picture(10, 20)) { Name = part }));

        waver = new SceneObject("waver").Add<SkeletonAnimator>(animator => animator.Data = data);
        waver.Completed += track => notes.Add(track.Name);
        waver.EventRaised += (track, happening) => notes.Add($"{track.Name}:{happening.name}{happening.number}");
    }

    /// <summary>
    /// The first row of the placement holds the cosine and sine of the turn, so Atan2 gives its
    /// angle in degrees, between -180 and 180; a positive scale cancels out.
    /// </summary>
    float ArmAngle
    {
        get
        {
            var arm = waver.Skeleton.PlacementOf(waver.Skeleton.Data.FindBone("arm"));
            return MathF.Atan2(arm.M12, arm.M11) * 180 / MathF.PI;
        }
    }

    [Fact]
    public void AFigureInMergedSkinsMixesTwoAnimationsAndCarriesAFollower()
    {
        var skeleton = waver.Skeleton;
        var dressed = new Skin("Character");
        // Both skins dress the body. The red one is added later and wins, so "body_red" is drawn;
        // the arm comes from the merged set as well.
        dressed.Add(skeleton.Data.Skins[0]);
        dressed.Add(skeleton.Data.FindSkin("red")!);
        skeleton.Skin = dressed;
        var lamp = waver.Owner.AddChild("lamp");
        lamp.Add<BoneFollower>(follower => (follower.skeleton, follower.bone) = (waver, "arm"));
        // The lamp is expected in world coordinates: the arm stands at x = 20 in the figure, which
        // makes 120.
        waver.Transform.Position = new Vector3(100, 0, 0);

        waver.Tracks.Play(0, "wave", loops: true);
        Step(30);
        Assert.Equal("wave:top1", Notes());
        Assert.Equal(40, ArmAngle, 2);
        Assert.Equal((120, 60), (lamp.Transform.Position.X, lamp.Transform.Position.Y));
        Assert.Equal(40, lamp.Transform.Angle, 2);
        Assert.Equal(["body_red", "arm"], Drawn());

        // Halfway through the mix the height is 55, between 60 of the wave and 50 of the bow. The
        // angle gets only a range there.
        waver.Tracks.Play(0, "bow", loops: false).MixDuration = 0.5f;
        Step(15);
        Assert.Equal(55, lamp.Transform.Position.Y, 2);
        Assert.InRange(ArmAngle, -60, 20);
        Step(15);
        Assert.Equal(50, lamp.Transform.Position.Y, 3);
        Assert.Equal(-80, ArmAngle, 3);
        Assert.Equal(2, lamp.Transform.LocalScale.X, 3);
        Assert.Equal(["arm", "body_red"], Drawn());
        Assert.Equal("bow", Notes());

        // With the red skin gone the body of the first skin shows again, once Apply has been
        // called.
        dressed.Remove(skeleton.Data.FindSkin("red")!);
        waver.Apply();
        Assert.Equal(["arm", "body"], Drawn());
        skeleton.ScaleX = -1;
        skeleton.UpdateBones();
        // Placements are relative to the figure, so mirroring turns 20 into -20, whatever the
        // object's position of 100.
        Assert.Equal(-20, skeleton.PlacementOf(1).Translation.X);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    public void EveryPassAndEventIsToldInOrderAtAnySpeed(float scale)
    {
        Time.Scale = scale;
        waver.Tracks.Play(0, "wave", loops: false);
        waver.Tracks.Queue(0, "bow", loops: false);
        waver.Tracks.Queue(0, "wave", loops: true);
        // Both cases cover the same 3.33 seconds: 200 steps of 1/60, or 2 steps a hundred times as
        // long.
        Step(scale == 1 ? 200 : 2);

        Assert.StartsWith("wave:top1 wave bow wave:top1 wave wave:top1", Notes());
    }

    [Fact]
    public void ASecondTrackAddsItsMotionAndFadesOut()
    {
        waver.Tracks.Play(0, "wave", loops: true);
        waver.Tracks.Play(1, "bow", loops: false);
        // The bow ends after 30 steps and the track then fades for half a second. So the height is
        // 50 at the end of the bow, 55 after 15 more steps, and 60 with the track empty after
        // another 16.
        waver.Tracks.QueueRest(1, 0.5f);
        Step(30);
        Assert.Equal((40, 50), (MathF.Round(ArmAngle), waver.Skeleton.PlacementOf(1).Translation.Y));
        Step(15);
        Assert.Equal(55, waver.Skeleton.PlacementOf(1).Translation.Y, 2);
        Step(16);
        Assert.Equal(60, waver.Skeleton.PlacementOf(1).Translation.Y);
        Assert.Null(waver.Tracks.Current(1));
    }

    [Fact]
    public void WhatWasReplacedTellsNothingMore()
    {
        waver.Tracks.Play(0, "wave", loops: false);
        // After 45 steps, or 0.75 seconds, the wave has told its event but not its end, which must
        // stay untold once the bow has replaced it.
        Step(45);
        waver.Tracks.Play(0, "bow", loops: false);
        Step(60);
        Assert.Equal("wave:top1 bow", Notes());

        // The listener replaces the loop at its first end, so the rest of that long step brings no
        // second pass. What it starts begins with the next step, so two steps tell one wave and
        // one bow.
        waver.Completed += _ => waver.Tracks.Play(0, "bow", loops: false);
        waver.Tracks.Play(0, "wave", loops: true);
        Time.Scale = 100;
        Step(2);
        Assert.Equal("wave:top1 wave bow", Notes());
    }

    [Fact]
    public void AListenerMayStartTheFigureAnew()
    {
        // Reset runs in the middle of a step that would also reach the end of the wave. The track
        // is emptied, so no end is told, and the arm is back at its resting angle of -80.
        waver.EventRaised += (_, _) => waver.Reset();
        waver.Tracks.Play(0, "wave", loops: false);
        Time.Scale = 100;
        Step();
        Assert.Equal("wave:top1", Notes());
        Assert.Null(waver.Tracks.Current(0));
        Assert.Equal(-80, ArmAngle, 3);
    }

    [Fact]
    public void ObjectsForAllBonesComeAndGoTogether()
    {
        var bones = waver.Owner.Add<SkeletonBones>();
        bones.Spawn();
        // A second call must not make further followers; the count stays at two.
        bones.Spawn();
        var arm = bones.FindFollower("arm")!;
        waver.Tracks.Play(0, "wave", loops: false);
        Step(30);
        Assert.Equal((2, 40), (bones.Followers.Count, MathF.Round(arm.Transform.Angle)));

        bones.Remove();
        Step();
        Assert.False(arm.IsAlive());
        Assert.Null(bones.FindFollower("arm"));

        bones.Spawn();
        // Here the objects are destroyed from outside and not by Remove, with no step in between;
        // Spawn has to notice and build them anew.
        bones.Root!.Destroy();
        bones.Spawn();
        Assert.Equal(2, bones.Followers.Count);
    }

    [Fact]
    public void AFailureOfWhoFollowsTheBonesKeepsNoEndFromBeingTold()
    {
        // The listener throws at each update of the bones, yet the end of the bow must still be
        // noted, and only once.
        waver.BonesUpdated += () => throw new InvalidOperationException("lost");
        waver.Tracks.Play(0, "bow", loops: false);
        Step(120);
        Assert.Equal("bow", Notes());
    }

    [Fact]
    public void AnUnknownAnimationIsToldByNameAndChangesNothing()
    {
        waver.Tracks.Play(0, "wave", loops: true);
        waver.Tracks.Play(0, "fly", loops: true);

        Assert.Contains("'fly'", Assert.Single(log.Entries).Text);
        Assert.Equal("wave", waver.AnimationName);
    }

    /// <summary>The sprites that are drawn, back to front.</summary>
    List<string> Drawn() => waver.Get<SkeletonRenderer>().Shape.Parts.ConvertAll(part => part.Texture!.Name);

    /// <summary>
    /// The event comes during ordinary play, in one step that would also reach the end, and in such
    /// a step with another animation queued, which must not start either.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(100, false)]
    [InlineData(100, true)]
    public void ATrackClearedInsideItsOwnEventTellsNothingMore(float timeScale, bool isFollowed)
    {
        // Any animation with an event will do, so it is looked up rather than named.
        var animation = waver.Skeleton.Data.Animations.First(each => each.Events.Length > 0).Name;
        waver.Tracks.Play(0, animation, loops: false);
        if (isFollowed)
            waver.Tracks.Queue(0, animation, loops: false);
        waver.EventRaised += (_, _) => waver.Tracks.Clear(0);
        Time.Scale = timeScale;
        Pass(5);
        Assert.Single(notes);
    }
}
