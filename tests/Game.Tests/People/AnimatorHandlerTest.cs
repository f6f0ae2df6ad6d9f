/*
 * Builds a figure that carries both a skeleton and a state machine, with one AnimatorHandler over
 * the two. Tracks go to the skeleton and report their ends by an event, while triggers move the
 * machine from idle to busy on "start" and back on "stop". The busy state's Recorder writes each
 * hook into the shared calls list, so their order can be compared.
 */
using Engine;
using Engine.Animation;
using Engine.Platform;
using Modules.Story;

namespace Quenlith.Tests.People;

/// <summary>A figure with a state machine beside its skeleton.</summary>
public sealed class AnimatorHandlerTest : GameTest
{
    readonly List<string> calls = [];
    readonly AnimatorHandler handler;

    public AnimatorHandlerTest()
    {
        PackedContent.Open(Application.ContentFolder);
        var figure = new SceneObject("figure");
        var skeleton = CharacterFigure.AddTo(figure, CharacterGender.Female);
        var animator = figure.Add<Animator>();
        animator.machine = new StateMachine()
            .State("idle")
            .State("busy", behaviours: [new CustomAnimationState { triggersToReset = [null, "stop"] }, new Recorder(calls)])
            .AddTransition("idle", "busy", on: "start")
            .AddTransition("busy", "idle", on: "stop");
        handler = figure.Add<AnimatorHandler>(parts =>
        {
            parts.animator = animator;
            parts.animatorSpeed = 2;
            parts.skeletonAnimation = skeleton;
        });
        Step();
    }

    [Fact]
    public void QueuedAnimationsReportTheirEndsWhileTheHandlerIsEnabled()
    {
        var completed = new List<Track>();
        handler.OnAnimationComplete += completed.Add;
        // The giggle is queued behind the wave on track 0. The returned tracks are kept to check
        // that the ends are reported for these very tracks and in this order.
        Track[] tracks = [handler.SetAnimation("Tap/Wave", isLoop: false, 0), handler.AddAnimation("Tap/Giggle", isLoop: false, 0)];
        Pass(10);
        handler.Enabled = false;
        // This wave also has time to end, but the disabled handler must not report it, so
        // completed stays at two.
        handler.SetAnimation("Tap/Wave", isLoop: false, 0);
        Pass(5);

        Assert.Equal(tracks, completed);
        Assert.Equal(2, handler.animator!.speed);
    }

    [Fact]
    public void AStateClearsStaleTriggersCallsItsHooksInOrderAndAnnouncesItsExit()
    {
        CustomAnimationState.StateExit += _ => calls.Add("announced");
        // No transition from idle takes "stop", so it is still pending when busy is entered. If
        // the entry did not reset it, it could send the machine straight back to idle.
        handler.SetTrigger("stop");
        handler.SetTrigger("start");
        Step();
        Assert.Equal("busy", handler.animator!.State);

        handler.SetTrigger("stop");
        Step();
        Assert.Equal(["enter figure", "update", "move", "IK", "announced", "exit"], calls);
    }

    [Fact]
    public void AnInactiveObjectTakesNoTrigger()
    {
        handler.Owner.SetActive(false);
        // The trigger must be dropped and not kept for later, or the steps after reactivation
        // would lead to busy.
        handler.SetTrigger("start");
        handler.Owner.SetActive(true);
        Step(2);

        Assert.Equal("idle", handler.animator!.State);
    }

    /// <summary>
    /// Writes the owner's name on entry to prove that the hook was given the handler of this
    /// figure.
    /// </summary>
    sealed class Recorder(List<string> calls) : CustomStateMachineBehaviour
    {
        protected override void CustomOnStateEnter(AnimatorHandler? handler, MachineState state) => calls.Add($"enter {handler?.Owner.Name}");

        protected override void CustomOnStateUpdate(AnimatorHandler? handler, MachineState state) => calls.Add("update");

        protected override void CustomOnStateMove(AnimatorHandler? handler, MachineState state) => calls.Add("move");

        protected override void CustomOnStateIK(AnimatorHandler? handler, MachineState state) => calls.Add("IK");

        protected override void CustomOnStateExit(AnimatorHandler? handler, MachineState state) => calls.Add("exit");
    }
}
