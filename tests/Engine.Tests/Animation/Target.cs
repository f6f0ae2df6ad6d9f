using Engine.Animation;

namespace Engine.Tests.Animation;

/// <summary>Notes what clips and states report.</summary>
public sealed class Target : Component
{
    public static Action<string>? Note;

    public float Level { get; set; }

    public void Hit() => Note?.Invoke($"hit{Transform.LocalPosition.X:0}");

    public void Say(string text) => Note?.Invoke(text);

    public void Leave() => Owner.Destroy();
}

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
