using Engine;

namespace Modules.Story;

/// <summary>A group of states within a scene.</summary>
public class SectionData : NamedData
{
    [Stored] List<StateData> states = [];
    [Stored] List<string> tags = [];

    public SectionData() { }

    public SectionData(SectionData other) : base(other)
    {
        states.CopyFrom(other.states, static item => new StateData(item));
        tags = [.. other.tags];
    }

    public List<StateData> States => states;

    public List<string> Tags => tags;

    public StateData? FindState(string? name) => states.FindElement(name);

    public int FindStateIndex(string? name) => states.FindElementIndex(name);

    /// <summary>The state before the first one of that name, or null.</summary>
    public StateData? FindStateUpper(string? name) => states.FindElementUpper(name);

    public void ForeEachState(Action<StateData>? callback) => states.ForEach(state => callback?.Invoke(state));

    /// <summary>Puts the states in playing order: the one that starts the longest chain of default links comes first.</summary>
    public void SortStateData()
    {
        var lengths = states.ToDictionary(state => state, ChainLength);
        states.Sort((first, second) => lengths[second].CompareTo(lengths[first]));
    }

    int ChainLength(StateData start)
    {
        const int LongestChain = 1001;
        if (start.defaultStateLink == start.Name)
            return 0;

        var state = start;
        for (var count = 0; count < LongestChain; count++)
        {
            if (FindState(state.defaultStateLink) is not { } next)
                return count;
            if (next.Name == start.Name || next.defaultStateLink == next.Name)
                return count + 1;
            state = next;
        }

        Log.Error($"State {state.Name} linked to {state.defaultStateLink} sequence is too big. Can't sort it.");
        return LongestChain;
    }
}
