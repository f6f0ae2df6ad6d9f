using Modules.Story;

namespace Screenplay;

/// <summary>Gives each state the share of the story that is done there, unless a direction has.</summary>
static class Progress
{
    /// <summary>The progress of a state for which no direction has said one.</summary>
    internal const float Open = -1;

    /// <summary>Counts by the longest way that is left, so that the progress never falls except in a loop.</summary>
    internal static void Assign(StoryGraph graph)
    {
        var left = new Dictionary<StateData, int>();
        var whole = graph.First is null ? 0 : StepsLeft(graph.First);
        foreach (var state in graph.States.Where(state => state.stateProgress == Open))
            state.stateProgress = !left.TryGetValue(state, out var steps) ? 0 : whole == 0 ? 1 : 1 - (float)steps / whole;

        int StepsLeft(StateData state)
        {
            if (left.TryGetValue(state, out var known))
                return known;

            // A loop that comes back here counts as ending here.
            left[state] = 0;
            return left[state] = graph.WaysFrom(state).Select(way => StepsLeft(way.Next) + 1).DefaultIfEmpty(0).Max();
        }
    }
}
