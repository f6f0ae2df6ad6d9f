using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Engine.Tests.Tweens;

/// <summary>Plays the tweens of a popup as its show and hide do.</summary>
public class TweenComponentTest : GameTest
{
    readonly RectTransform panel;
    readonly TweenComponent show;
    readonly TweenComponent hide;

    public TweenComponentTest()
    {
        Resources.Register("popup", () =>
        {
            var popup = new SceneObject("popup");
            var panel = popup.AddChild("panel");
            panel.Add<RectTransform>().AnchoredPosition = new Vector2(0, -500);
            panel.Add<Image>();
            var show = popup.Add<TweenComponent>();
            show.kind = TweenKind.AnchoredMove;
            show.target = panel.Transform;
            show.endVector = Vector3.Zero;
            show.Duration = 0.5f;
            var hide = popup.Add<TweenComponent>();
            hide.kind = TweenKind.AnchoredMove;
            hide.target = panel.Transform;
            hide.endVector = new Vector3(0, -800, 0);
            var light = popup.Add<TweenComponent>();
            light.kind = TweenKind.Fade;
            light.target = panel.Transform;
            light.isFrom = true;
            return popup;
        });
        var popup = Resources.Load<SceneObject>("popup")!.Instantiate();
        panel = popup.FindInChildren<RectTransform>()!;
        var tweens = popup.FindAll<TweenComponent>();
        show = tweens[0];
        hide = tweens[1];
    }

    [Fact]
    public void ShowsAndHidesAgainAndAgain()
    {
        Assert.Equal(0, panel.Get<Image>().Alpha);
        Step(5);
        Assert.Equal(-500, panel.AnchoredPosition.Y);

        for (var time = 0; time < 2; time++)
        {
            Play(show);
            Assert.True(show.Tween!.IsPlaying);
            Assert.Equal(-500, panel.AnchoredPosition.Y);
            Step(15);
            Assert.Equal(-250, panel.AnchoredPosition.Y, 2);
            Step(15);
            Assert.True(panel.AnchoredPosition.Y == 0 && show.Tween is { IsPlaying: false, IsComplete: true });

            Play(hide);
            Step(18);
            Assert.Equal(-800, panel.AnchoredPosition.Y);
        }

        show.Tween!.Complete();
        Assert.Equal(0, panel.AnchoredPosition.Y);
    }

    [Fact]
    public void EveryPlayTakesThePresentDelayAndDuration()
    {
        show.Delay = 0.1f;
        show.Duration = 0.2f;
        Play(show, extraDelay: 0.1f);
        Step(12);
        Assert.Equal(-500, panel.AnchoredPosition.Y, 2);
        Step(6);
        Assert.Equal(-250, panel.AnchoredPosition.Y, 2);

        show.Duration = -0.02f;
        Play(show);
        Step(7);
        Assert.Equal(0, panel.AnchoredPosition.Y);
    }

    [Fact]
    public void AKilledTweenIsAbsentAndEndsWithItsComponent()
    {
        var tween = hide.Tween!;
        show.Tween!.Id = this;
        Tween.KillById(this);
        Assert.Null(show.Tween);

        hide.Owner.Destroy();
        Step();
        Assert.False(tween.IsActive);
    }

    static void Play(TweenComponent component, float extraDelay = 0)
    {
        var tween = component.Tween!;
        tween.Rewind();
        tween.Delay = component.Delay + extraDelay;
        tween.Play();
    }
}
