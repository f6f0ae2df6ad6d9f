using Modules.Story;

namespace Screenplay;

/// <summary>Gives each state the share of the story that is done there, unless a direction has.</summary>
static class Progress
{
    /// <summary>The progress of a state for which no direction has said one.</summary>
    internal const float Open = -1;

    /// <summary>Counts by the longest way that is left, so that the progress never falls. A detour has that of the state it returns to.</summary>
    internal static void Assign(StoryGraph graph)
    {
        var left = new Dictionary<StateData, int?>();
        var whole = graph.First is null ? 0 : StepsLeft(graph.First) ?? 0;
        foreach (var state in graph.States.Where(state => state.stateProgress == Open))
        {
            var steps = left.TryGetValue(state, out var own) ? own ?? graph.Reach([state]).Max(later => left[later]) : null;
            state.stateProgress = steps is null ? 0 : 1 - (float)steps / Math.Max(whole, 1);
        }

        // Null for a state that only leads back.
        int? StepsLeft(StateData state)
        {
            if (!left.TryAdd(state, null))
                return left[state];

            var longest = graph.WaysFrom(state).Max(way => StepsLeft(way.Next) + 1);
            return left[state] = longest ?? (graph.LeadsOut(state) ? 0 : null);
        }
    }
}
