using System.Diagnostics.CodeAnalysis;

namespace Quenlith.Story;

/// <summary>The answers chosen in each state, by their index. A struct: change it through its field, since a copy loses the first choice.</summary>
public struct ChoicesCollection
{
    public Dictionary<string, HashSet<int>>? chooses;

    /// <summary>The answers chosen in a state, to read and to add to.</summary>
    public HashSet<int> this[string state]
    {
        get
        {
            if (!ContainsState(state))
                chooses[state] = [];
            return chooses[state];
        }
    }

    [MemberNotNull(nameof(chooses))]
    public bool ContainsState(string state) => (chooses ??= []).ContainsKey(state);
}
