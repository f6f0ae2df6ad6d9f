namespace Engine.Animation;

/// <summary>
/// The states that something can be in, and what leads from one to another. It begins in the first one.
/// Put together in code and shared by its animators.
/// </summary>
public sealed class StateMachine : Asset
{
    /// <summary>In place of a state's name: from wherever it is.</summary>
    public const string Any = "*";

    internal sealed record Transition(string From, MachineState To, int? Trigger, int? Number, int Value)
    {
        internal bool IsAtEnd => Trigger is null && Number is null;
    }

    internal readonly List<Transition> transitions = [];
    readonly List<MachineState> states = [];

    public IReadOnlyList<MachineState> States => states;

    public StateMachine State(string name, AnimationClip? clip = null, float speed = 1, params StateBehaviour[] behaviours)
    {
        states.Add(new MachineState(name, clip, speed, behaviours));
        return this;
    }

    /// <summary>
    /// Leads from one state to another when a trigger is set, when a number has a value, or when both hold; with neither of
    /// them, when the clip has ended.
    /// </summary>
    public StateMachine AddTransition(string from, string to, string? on = null, string? number = null, int value = 0)
    {
        var goal = Find(to) ?? throw new ArgumentException($"{this} has no state '{to}'.");
        transitions.Add(new Transition(from, goal, IdOf(on), IdOf(number), value));
        return this;

        static int? IdOf(string? name) => name is null ? null : Animator.IdOf(name);
    }

    public MachineState? Find(string name) => states.Find(state => state.Name == name);
}
