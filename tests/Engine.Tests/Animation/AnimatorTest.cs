/*
 * Drives an Animator through a small state machine and checks the states it passes and the order
 * in which they report. The constructor builds the object and the machine; Noting and Target both
 * write to the static Target.Note, which is pointed at the notes of the running test. Notes()
 * returns what was gathered since it was last read, so each expected text continues the one
 * before.
 */
using Engine.Animation;

namespace Engine.Tests.Animation;

public class AnimatorTest : WitnessTest
{
    readonly SceneObject bubble = new("bubble");
    readonly Animator animator;

    public AnimatorTest()
    {
        // The call "Hit" runs the method of that name on Target; it does not set the trigger "Hit"
        // of the machine.
        var pop = new AnimationClip("pop", duration: 0.5f).Call(0.25f, "Hit");
        Target.Note = notes.Add;
        bubble.Add<Target>();
        animator = bubble.Add<Animator>();
        animator.machine = new StateMachine()
            .State("Hidden", null, 1, new Noting())
            .State("Small")
            .State("Left", pop, 1, new Noting())
            .State("Right", pop, 1, new Noting())
            .State("Shown")
            .State("Hit", pop, 2, new Noting(reset: "Hit"))
            .AddTransition("Hidden", "Small", on: "Scale")
            .AddTransition("Small", "Left", on: "Show", number: "Variants", value: 0)
            .AddTransition("Small", "Right", on: "Show", number: "Variants", value: 1)
            .AddTransition("Left", "Shown")
            .AddTransition("Right", "Shown")
            .AddTransition(StateMachine.Any, "Hit", on: "Hit")
            .AddTransition("Hit", "Hidden");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    public void TwoTriggersOfOneFrameLeadOnAndTheNumberChoosesTheWay(float scale)
    {
        Time.Scale = scale;
        animator.SetInteger("Variants", 1);
        // Hidden has no transition for this trigger, so it stays set. Once "Scale" leads to Small,
        // it takes the machine on to Right, chosen because "Variants" is 1.
        animator.SetTrigger("Show");
        Step();
        Assert.Equal(("Hidden", "+Hidden"), (animator.State, Notes()));

        animator.SetTrigger("Scale");
        Step(31);
        Assert.Equal(("Shown", "-Hidden +Right hit0 -Right"), (animator.State, Notes()));
        Step(10);
        Assert.Equal("Shown", animator.State);
    }

    [Fact]
    public void AStateIsPlayedByNameAndMayResetTheTriggerThatLedThere()
    {
        Step();
        animator.SetTrigger(Animator.IdOf("Hit"));
        // Entering the state resets the trigger set just before. Otherwise the transition from any
        // state would lead into Hit a second time. At speed 2 the half second of the clip takes 15
        // steps, so 20 are enough to get back to Hidden.
        animator.Play("Hit");
        Step(20);
        Assert.Equal("+Hidden -Hidden +Hit hit0 -Hit +Hidden", Notes());
    }

    [Fact]
    public void SwitchedOnAgainItBeginsAnew()
    {
        animator.SetTrigger("Scale");
        Step();
        Assert.Equal("Small", animator.State);
        // Switching the object off drops this trigger and the current state. Had it survived, the
        // second "Scale" would lead past Small to Left.
        animator.SetTrigger("Show");
        bubble.SetActive(false);
        bubble.SetActive(true);
        animator.SetTrigger("Scale");
        Step();
        Assert.Equal("Small", animator.State);
    }

    /// <summary>In one frame the clip would come to all of its calls.</summary>
    [Fact]
    public void AClipThatSwitchesItsObjectOffCallsNothingMore()
    {
        animator.machine = new StateMachine()
            .State("Popping", new AnimationClip("pop").Call(0.25f, "Hit").Call(0.5f, "Hide").Call(0.75f, "Hit"));
        // One step now spans more than a second and passes all three calls, yet the second
        // switches the object off, so the third must not come. Switched on again, the clip starts
        // over and notes one hit more.
        Time.Scale = 100;
        Step(2);
        Assert.Equal(("", "hit0"), (animator.State, Notes()));

        bubble.SetActive(true);
        Step();
        Assert.Equal("hit0", Notes());
        Assert.Empty(log.Texts(LogLevel.Error));
    }
}
