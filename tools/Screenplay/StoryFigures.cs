/*
 * Measures a compiled story by walking its graph of states. Of gathers the sums over all states,
 * while FewestWords searches the graph for the path to an ending with the least to read; both
 * count with WordsIn, so the totals are comparable.
 */
using Modules.Story;

namespace Screenplay;

/// <summary>Statistics of a story that compiled without errors.</summary>
/// <param name="Shortest">The number of words on the shortest path to an ending.</param>
/// <param name="Stars">All prices together; a wardrobe counts with its dearest outfit.</param>
public sealed record StoryFigures(string Name, int States, int Words, int Shortest, int Choices, int Endings, int Stars)
{
    public static StoryFigures Of(CompiledStory story)
    {
        var graph = new StoryGraph(story);
        var states = graph.States;
        return new StoryFigures(
            story.Name,
            states.Count,
            states.Sum(state => WordsIn(state.bubbleData.Replics) + state.bubbleData.Answers.Sum(answer => WordsIn(answer.Texts))),
            FewestWords(graph),
            states.Count(state => state.bubbleData.Answers.Count > 0 && !StoryGraph.IsFork(state)),
            states.Count(graph.IsEnding),
            states.Sum(state => state.bubbleData.Answers.Sum(answer => answer.price) + state.wardrobeSettings!.MinMaxPrice.maxValue));
    }

    public override string ToString() =>
        $"{Name} states={States} words={Words} shortest={Shortest} choices={Choices} endings={Endings} stars={Stars}";

    /// <summary>
    /// Dijkstra's search with words as distance. A state can be queued by several ways, and the
    /// first time it is taken out is the cheapest, so later copies are skipped and loops end. An
    /// ending counts only when taken out: one queued at 17 words loses to one queued later at 14.
    /// Without a reachable ending the result is 0.
    /// </summary>
    static int FewestWords(StoryGraph graph)
    {
        var done = new HashSet<StateData>();
        var queue = new PriorityQueue<StateData, int>([(graph.First!, WordsIn(graph.First!.bubbleData.Replics))]);
        while (queue.TryDequeue(out var state, out var words))
        {
            if (graph.IsEnding(state))
                return words;
            if (!done.Add(state))
                continue;

            foreach (var (answer, next) in graph.WaysFrom(state))
                queue.Enqueue(next, words + WordsIn(answer?.Texts) + WordsIn(next.bubbleData.Replics));
        }

        return 0;
    }

    /// <summary>
    /// Counts only pieces with a letter or digit, so "Wait - what?" has two words. Null, as for a
    /// way without an answer, gives 0.
    /// </summary>
    static int WordsIn(LocalizedStringSet? texts) =>
        texts?.GetString(Language.English).Split([' ', '\n']).Count(word => word.Any(char.IsLetterOrDigit)) ?? 0;
}
