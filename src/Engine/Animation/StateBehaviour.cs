namespace Engine.Animation;

/// <summary>What a state does besides playing its clip. One serves all animators, so it keeps nothing of them.</summary>
public abstract class StateBehaviour
{
    public virtual void OnEntered(Animator animator, MachineState state) { }

    /// <summary>Once a frame while the state lasts.</summary>
    public virtual void OnUpdated(Animator animator, MachineState state) { }

    public virtual void OnExited(Animator animator, MachineState state) { }
}
