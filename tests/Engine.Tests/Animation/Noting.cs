using Engine.Animation;

namespace Engine.Tests.Animation;

/// <summary>Notes when its states begin and end, and resets a trigger at their start.</summary>
public sealed class Noting(string reset = "") : StateBehaviour
{
    public override void OnEntered(Animator animator, MachineState state)
    {
        animator.ResetTrigger(reset);
        Target.Note?.Invoke("+" + state.Name);
    }

    public override void OnExited(Animator animator, MachineState state) => Target.Note?.Invoke("-" + state.Name);
}
