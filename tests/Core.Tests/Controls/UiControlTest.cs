/*
 * Follows a bar and its child button through showing and hiding, including interruptions, a paused
 * game, an inactive parent and a destroyed child. Callbacks write "+name" and "-name" when a move
 * begins and "name shown" or "name hidden" when it ends, and Told hands over what has gathered
 * since it was last asked. Only the bar carries a companion object, which shows when hiding really
 * takes effect.
 */
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Quenlith;

namespace Core.Tests.Controls;

/// <summary>A bar with a button on it: both fade in for 0.3 seconds and out for 0.2.</summary>
public class UiControlTest : GameTest
{
    readonly List<string> told = [];
    readonly SceneObject companion = new("companion");
    readonly UiControl bar;
    readonly UiControl button;

    public UiControlTest()
    {
        bar = Make("bar", null);
        button = Make("button", bar.Transform);
        bar.AddControl(button);
        bar.deactivateOnHideObjects = [companion];
        // Switched off by hand, so that the tests can see Show switch it on again.
        companion.SetActive(false);
    }

    UiControl Make(string name, Transform? parent)
    {
        var control = new SceneObject(name, parent).Add<UiControl>();
        control.Owner.Add<CanvasGroup>();
        // The show tween runs from 0 up to the present alpha, the hide tween from the present
        // alpha down to 0.
        control.AddShowTweens([Fade(control, 0, 0.3f, isFrom: true)]);
        control.AddHideTweens([Fade(control, 0, 0.2f, isFrom: false)]);
        control.Initialize(null, new UiControlCallbacksInfo
        {
            beforeShowCallback = control => told.Add($"+{control.Owner.Name}"),
            afterShowCallback = control => told.Add($"{control.Owner.Name} shown"),
            beforeHideCallback = control => told.Add($"-{control.Owner.Name}"),
            afterHideCallback = control => told.Add($"{control.Owner.Name} hidden"),
        });
        return control;
    }

    static UiControl.TweenData Fade(UiControl control, float alpha, float duration, bool isFrom) => new()
    {
        tween = control.Owner.Add<TweenComponent>(tween =>
        {
            tween.kind = TweenKind.Fade;
            tween.endNumber = alpha;
            tween.Duration = duration;
            tween.isFrom = isFrom;
            tween.isUnscaled = true;
        }),
    };

    float AlphaOf(UiControl control) => control.Get<CanvasGroup>().Alpha;

    /// <summary>What was told since the last look.</summary>
    string Told()
    {
        var text = string.Join(", ", told);
        told.Clear();
        return text;
    }

    /// <summary>
    /// Rounding keeps an inexact quotient from being cut to one frame too few.
    /// </summary>
    void StepFor(float seconds) => Step((int)MathF.Round(seconds / GameLoop.StepSeconds));

    [Fact]
    public void ShowingAndHidingAreToldInOrderWhenNothingMovesAnyMore()
    {
        Assert.Equal((0, true, false), (AlphaOf(bar), bar.IsShown, companion.IsActiveSelf));

        bar.Show();
        Assert.Equal("+bar, +button", Told());
        // While the show is still running the bar counts as hidden, but its companion is already
        // active.
        Assert.Equal((false, true, true), (bar.IsShown, bar.IsHidden, companion.IsActiveSelf));
        // After 0.25 seconds the fade of 0.3 is unfinished and nothing is told. At 0.45 both are
        // done, and the child reports before its parent.
        StepFor(0.25f);
        Assert.Equal("", Told());
        StepFor(0.2f);
        Assert.Equal("button shown, bar shown", Told());
        Assert.Equal((1, 1, true), (AlphaOf(bar), AlphaOf(button), companion.IsActiveSelf));

        bar.Hide();
        Assert.Equal("-bar, -button", Told());
        StepFor(0.35f);
        Assert.Equal("button hidden, bar hidden", Told());
        // Hiding switches off the companion, but not the bar's own object.
        Assert.Equal((0, false, true), (AlphaOf(bar), companion.IsActiveSelf, bar.Owner.IsActiveSelf));

        bar.Show();
        Assert.Equal(0, AlphaOf(bar));
        StepFor(0.5f);
        Assert.Equal(1, AlphaOf(button));
    }

    /// <summary>
    /// The third column is what is told before a frame has passed, the last what follows within a
    /// second. A hide that interrupts a show first brings the button's show to its end, hence the
    /// second "+button" and the "button shown" before "-button". Two hides in a row end only once.
    /// </summary>
    [Theory]
    [InlineData("show at once", "+bar, +button, button shown, bar shown", "")]
    [InlineData("hide at once", "-bar, -button, button hidden, bar hidden", "")]
    [InlineData("show, hide", "+bar, +button, -bar, +button, button shown, -button", "button shown, bar shown, button hidden, bar hidden")]
    [InlineData("show, hide at once", "+bar, +button, -bar, +button, button shown, -button, button hidden, bar hidden", "button shown, bar shown")]
    [InlineData("hide, show", "-bar, -button, +bar, +button", "button hidden, bar hidden, button shown, bar shown")]
    [InlineData("hide, hide at once", "-bar, -button, button hidden, bar hidden", "")]
    [InlineData("hide, hide", "-bar, -button", "button hidden, bar hidden")]
    public void EachHideIsToldOnceHoweverItIsInterrupted(string calls, string atOnce, string later)
    {
        foreach (var call in calls.Split(", "))
        {
            if (call.StartsWith("show", StringComparison.Ordinal))
                bar.Show(call.EndsWith("once", StringComparison.Ordinal), 0);
            else
                bar.Hide(call.EndsWith("once", StringComparison.Ordinal), 0);
        }

        Assert.Equal(atOnce, Told());
        StepFor(1);
        Assert.Equal(later, Told());
    }

    [Fact]
    public void AShowThatOvertakesAHideKeepsItsCompanions()
    {
        bar.Hide();
        bar.Show();
        StepFor(1);

        // The overtaken hide still reports its end, as the "hide, show" case above has it, but it
        // must not switch the companion off under a bar that is being shown.
        Assert.True(companion.IsActiveSelf);
    }

    [Fact]
    public void HidingEverythingInAnswerToAHideDoesNotBeginItAnew()
    {
        var calls = 0;
        // The callback hides the bar again from within its own end. If that counted as a new hide,
        // it would call itself without end.
        bar.Initialize(null, new UiControlCallbacksInfo { afterHideCallback = control => { calls++; control.HideImmediately(); } });

        bar.Hide();
        StepFor(1);
        Assert.Equal(1, calls);
        // Asked from outside, a bar that is already hidden does report once more.
        bar.HideImmediately();
        Assert.Equal(2, calls);
    }

    [Theory]
    [InlineData(true, "button shown, bar shown")]
    [InlineData(false, "")]
    public void APausedGameIsWaitedForUnlessTheControlIgnoresIt(bool ignoresIt, string expected)
    {
        // The tweens themselves run on unscaled time, so it is this setting alone that decides
        // whether the end comes while the time scale is 0.
        bar.isAnimatingIgnoreTimeScale = button.isAnimatingIgnoreTimeScale = ignoresIt;
        Time.Scale = 0;

        bar.Show();
        StepFor(1);

        // The first two entries are "+bar" and "+button", which come either way.
        Assert.Equal(expected, string.Join(", ", told.Skip(2)));
    }

    [Fact]
    public void BelowAnInactiveParentItIsShownAtOnceAndNobodyHearsOfTheEnd()
    {
        var room = new SceneObject("room");
        bar.Transform.SetParent(room.Transform);
        room.SetActive(false);

        bar.Show();

        // The bar announces itself twice on this path, and no "shown" follows for either control.
        Assert.Equal("+bar, +bar, +button", Told());
        room.SetActive(true);
        // No frame has passed since, so the full alpha does not come from a running fade.
        Assert.Equal((1, 1), (AlphaOf(bar), AlphaOf(button)));
    }

    [Fact]
    public void DurationsAreThoseOfTheSlowestAndListsTakeEverythingOnce()
    {
        // The delay counts towards the duration: 0.5 + 0.3 makes the button slower than the bar's
        // own 0.3, so the bar as a whole takes 0.8.
        button.ShowTweensData[0].tween!.Delay = 0.5f;
        // A tween already listed, a null and a child already added all leave the counts at 1.
        bar.AddShowTweens([bar.ShowTweensData[0], null]);
        bar.AddControl(button);

        Assert.Equal((0.8f, 0.2f, 1, 1), (bar.ShowDuration, bar.HideDuration, bar.ShowTweensData.Count, bar.ControlsData.Count));

        button.Owner.Destroy();
        // The destruction takes effect with the next frame; from then on only the bar's own tween
        // counts.
        Step();
        Assert.Equal(0.3f, bar.ShowDuration);
        bar.Hide();
        // The dead child is still listed, and hiding goes on past it with a single error that
        // names the bar.
        Assert.Equal(["bar: Child control on GUIControl component not set!"], log.Texts(LogLevel.Error));
    }
}
