using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>Clears triggers when its state is entered, and announces when it is left.</summary>
public class CustomAnimationState : StateBehaviour
{
    static readonly Static<Action<Animator>?> stateExit = new(() => null);

    public List<string?> triggersToReset = [];

    /// <summary>Raised when any animator has left a state that carries this behaviour.</summary>
    public static event Action<Animator> StateExit
    {
        add => stateExit.Value += value;
        remove => stateExit.Value -= value;
    }

    public override void OnEntered(Animator animator, MachineState state)
    {
        foreach (var trigger in triggersToReset.OfType<string>())
            animator.ResetTrigger(trigger);
    }

    public override void OnExited(Animator animator, MachineState state) => stateExit.Value?.Invoke(animator);
}
