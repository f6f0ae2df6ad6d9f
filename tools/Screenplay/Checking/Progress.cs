using Modules.Story;

namespace Screenplay;

/// <summary>Computes each state's story progress, from 0 to 1, unless a direction has set it.</summary>
static class Progress
{
    /// <summary>Marks a state whose progress no direction has set.</summary>
    internal const float Open = -1;

    /// <summary>Uses the longest remaining path, so that the progress never falls. A detour gets that of the state it returns to.</summary>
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
