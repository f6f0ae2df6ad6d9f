namespace Engine.Animation;

/// <summary>Callbacks of a state. One instance serves all animators, so it must keep no per-animator state.</summary>
public abstract class StateBehaviour
{
    public virtual void OnEntered(Animator animator, MachineState state) { }

    /// <summary>Once a frame while the state lasts.</summary>
    public virtual void OnUpdated(Animator animator, MachineState state) { }

    public virtual void OnExited(Animator animator, MachineState state) { }
}
