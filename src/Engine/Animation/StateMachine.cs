namespace Engine.Animation;

/// <summary>Animation states and their transitions; the first state is the initial one. Built in code and shared between animators.</summary>
public sealed class StateMachine : Asset
{
    /// <summary>The source state of a transition that applies in every state.</summary>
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
    /// Adds a transition that is taken when the trigger is set and the integer has the value, as far as they are given; with neither,
    /// when the clip ends.
    /// </summary>
    public StateMachine AddTransition(string from, string to, string? on = null, string? number = null, int value = 0)
    {
        var target = Find(to) ?? throw new ArgumentException($"{this} has no state '{to}'.");
        transitions.Add(new Transition(from, target, IdOf(on), IdOf(number), value));
        return this;

        static int? IdOf(string? name) => name is null ? null : Animator.IdOf(name);
    }

    public MachineState? Find(string name) => states.Find(state => state.Name == name);
}
