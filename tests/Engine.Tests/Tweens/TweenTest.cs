using System.Numerics;
using Engine.Animation;
using Engine.Tweens;

namespace Engine.Tests.Tweens;

public class TweenTest : WitnessTest
{
    readonly Transform ship = new SceneObject("ship").Transform;

    [Fact]
    public void StartsFromWhereItsTargetStandsWhenItBegins()
    {
        var move = ship.MoveTo(new Vector3(10, 0, 0), Seconds(2)).Delayed(Seconds(2)).WhenDone(() => notes.Add("there"));
        Assert.True(move is { IsPlaying: true, IsActive: true });

        ship.Position = new Vector3(4, 0, 0);
        Step(2);
        Assert.Equal(4, ship.Position.X);
        Step();
        Assert.Equal(7, ship.Position.X, 3);
        Assert.Equal("", Notes());
        Step();
        Assert.Equal(10, ship.Position.X);
        Assert.Equal("there", Notes());
        Assert.True(move is { IsPlaying: false, IsActive: false, IsComplete: true });
    }

    [Fact]
    public void OneMadeInACallWaitsForTheNextFrame()
    {
        Tween.Run(Seconds(1), _ => { }).WhenDone(() => Tween.Run(Seconds(1), share => notes.Add($"second {share}")));
        Step();
        Assert.Equal("", Notes());
        Step();
        Assert.Equal("second 1", Notes());
    }

    [Theory]
    [InlineData(LoopKind.Restart, "5 10 5 10 5 10")]
    [InlineData(LoopKind.Yoyo, "5 10 5 0 5 10")]
    [InlineData(LoopKind.Incremental, "5 10 15 20 25 30")]
    public void LoopsGoOnByTheirKind(LoopKind kind, string way)
    {
        var x = 0f;
        Tween.To(() => x, value => notes.Add($"{x = value:0}"), 10, Seconds(2)).Looped(3, kind);
        Step(8);
        Assert.Equal(way, Notes());
    }

    [Fact]
    public void ComingFromAValueWritesItAtOnce()
    {
        ship.ScaleTo(1, 1).From(new Vector3(3));
        Assert.Equal(3, ship.LocalScale.X);
        Step(30);
        Assert.Equal(2, ship.LocalScale.X, 3);
    }

    [Fact]
    public void TurnsTheShorterWayUnlessTheTurnIsAdded()
    {
        ship.LocalAngle = 170;
        ship.LocalRotateTo(-170, 1).Complete();
        Assert.Equal(-170, ship.LocalAngle, 2);

        ship.LocalAngle = 170;
        ship.LocalRotateTo(-170, 1);
        Step(30);
        Assert.Equal(180, MathF.Abs(ship.LocalAngle), 1);

        ship.LocalAngle = 0;
        Tween.KillByTarget(ship);
        ship.LocalRotateTo(210, 1).Relative().Looped(2, LoopKind.Incremental).Complete();
        Assert.Equal(60, ship.LocalAngle, 2);
    }

    [Fact]
    public void AKeptTweenPlaysAgainAndAgainInBothDirections()
    {
        var move = ship.MoveXTo(10, 1).Kept().Paused().WhenDone(() => notes.Add("there"));
        Step(10);
        Assert.Equal(0, ship.Position.X);

        move.Play();
        Step(60);
        Assert.True(move is { IsComplete: true, IsPlaying: false, IsActive: true });

        move.PlayBackwards();
        Step(30);
        Assert.Equal(5, ship.Position.X, 3);
        move.Duration = 0.5f;
        Step(15);
        Assert.Equal(0, ship.Position.X);
        Assert.False(move.IsPlaying);

        move.Delay = 1;
        move.Play();
        Step(59);
        Assert.True(move.IsPlaying && ship.Position.X == 0);
        Step(31);
        Assert.Equal("there there", Notes());

        ship.Position = new Vector3(-3, 0, 0);
        move.Complete();
        Assert.Equal(10, ship.Position.X);
        move.Rewind();
        Assert.Equal(0, ship.Position.X);
        Assert.Equal("", Notes());
    }

    [Fact]
    public void IdsEndTheirEqualsAndTargetsThemselves()
    {
        var other = new SceneObject("other").Transform;
        var tweens = new[]
        {
            ship.MoveXTo(1, 1).WithId("story" + 1),
            other.MoveXTo(1, 1).WithId("story1").WhenDone(() => notes.Add("done")),
            ship.MoveYTo(1, 1),
            other.MoveYTo(1, 1),
        };
        var sequence = new Sequence().Append(ship.MoveZTo(1, 1));

        Tween.KillById("story1", complete: true);
        Assert.Equal("done", Notes());
        Tween.KillByTarget(ship.Owner);
        Assert.Equal([false, false, false, true], tweens.Select(tween => tween.IsActive));
        Assert.True(sequence.IsActive);
    }

    [Fact]
    public void ADeadTargetAndABrokenValueEndTheirTweenSilently()
    {
        var move = ship.MoveXTo(10, 1).WhenDone(() => notes.Add("done"));
        var waiting = ship.MoveYTo(10, 1).Kept().Paused();
        var broken = Tween.Run(1, _ => throw new InvalidOperationException("no")).WhenDone(() => notes.Add("done"));
        ship.Owner.Destroy();
        Step(100);

        Assert.Equal("", Notes());
        Assert.Single(log.Entries);
        Assert.False(move.IsActive || waiting.IsActive || broken.IsActive);
    }

    [Fact]
    public void OnlyUnscaledTweensRunWhileTheTimeStands()
    {
        ship.MoveXTo(10, 1);
        ship.MoveYTo(10, 1).Unscaled();
        Time.Scale = 0;
        Step(60);
        Assert.Equal(new Vector3(0, 10, 0), ship.Position);
    }

    [Fact]
    public void EveryEaseLeadsFromStartToEnd()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.Evaluate(ease, 0), 3);
            Assert.Equal(1, Easing.Evaluate(ease, 1));
            var steps = Enumerable.Range(0, 1001).Select(i => Easing.Evaluate(ease, i / 1000f)).ToArray();
            foreach (var (one, next) in steps.Zip(steps.Skip(1)))
                Assert.True(Math.Abs(one - next) < 0.05f, $"{ease} jumps");
        }

        Assert.Equal(0.875f, Easing.Evaluate(Ease.OutCubic, 0.5f));
        Assert.True(Easing.Evaluate(Ease.OutBack, 0.7f) > 1);
        Assert.Equal(0, Easing.Evaluate(Ease.Flash, 1, strokes: 4), 5);
    }

    [Fact]
    public void ACurveThatComesBackBringsTheTargetBack()
    {
        var nudge = ship.MoveXTo(10, 1).Ease(AnimationCurve.Smooth((0, 0), (0.5f, 1), (1, 0))).Looped();
        Step(30);
        Assert.Equal(10, ship.Position.X, 2);
        nudge.Kill(complete: true);
        Assert.Equal(0, ship.Position.X);
    }

    static float Seconds(int frames) => frames * GameLoop.StepSeconds;
}
