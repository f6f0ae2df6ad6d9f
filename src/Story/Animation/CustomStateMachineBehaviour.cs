using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>Base of state behaviours that work with the <see cref="AnimatorHandler"/> beside the animator. Not used by the game.</summary>
public class CustomStateMachineBehaviour : StateBehaviour
{
    public AnimatorHandler? CachedAnimatorHandler { get; private set; }

    public sealed override void OnEntered(Animator animator, MachineState state) => CustomOnStateEnter(HandlerOf(animator), state);

    public sealed override void OnUpdated(Animator animator, MachineState state)
    {
        var handler = HandlerOf(animator);
        CustomOnStateUpdate(handler, state);
        CustomOnStateMove(handler, state);
        CustomOnStateIK(handler, state);
    }

    public sealed override void OnExited(Animator animator, MachineState state) => CustomOnStateExit(HandlerOf(animator), state);

    protected virtual void CustomOnStateEnter(AnimatorHandler? handler, MachineState state) { }

    protected virtual void CustomOnStateUpdate(AnimatorHandler? handler, MachineState state) { }

    protected virtual void CustomOnStateExit(AnimatorHandler? handler, MachineState state) { }

    /// <summary>Runs every frame after the update, when the state's clip has been applied: the place to move the object.</summary>
    protected virtual void CustomOnStateMove(AnimatorHandler? handler, MachineState state) { }

    /// <summary>Runs last in every frame, when the object has been moved: the place to aim its parts (inverse kinematics).</summary>
    protected virtual void CustomOnStateIK(AnimatorHandler? handler, MachineState state) { }

    /// <summary>One behaviour serves all animators of a state machine, so the cache is valid only for the same object.</summary>
    AnimatorHandler? HandlerOf(Animator animator)
    {
        if (!CachedAnimatorHandler.IsAlive() || CachedAnimatorHandler.Owner != animator.Owner)
            CachedAnimatorHandler = animator.Find<AnimatorHandler>();
        return CachedAnimatorHandler;
    }
}
