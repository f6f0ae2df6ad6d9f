using Modules.Story;

namespace Screenplay;

/// <summary>
/// Finds the answers that a story remembers, or takes stars for, and then never comes back to. A choice is recalled if every way to an
/// ending leads through a fork that asks for it, or if a later story asks for it.
/// </summary>
public static class ForgottenChoices
{
    /// <param name="story">A sound story.</param>
    /// <param name="all">All stories of the game, since a later one may recall the choice.</param>
    /// <returns>One entry for each forgotten answer, the dearest first.</returns>
    public static List<Mistake> Find(CompiledStory story, List<CompiledStory> all)
    {
        var graph = new StoryGraph(story);
        var recalledLater = all.Where(other => ForkCheck.Predecessors(other, all).Contains(story))
            .SelectMany(later => new StoryGraph(later).States).Where(StoryGraph.IsFork).SelectMany(fork => fork.bubbleData.Answers)
            .Select(answer => answer.useChoice.id).ToHashSet();
        var forgotten =
            from state in graph.States
            where !graph.IsInRecap(state)
            from way in graph.WaysFrom(state)
            let answer = way.Answer
            where answer is not null && (answer.price > 0 || answer.storeChoice.id != "") && !recalledLater.Contains(answer.storeChoice.id)
            let ending = EndingWithout(answer.storeChoice.id, state, way.Next, graph)
            where ending is not null
            orderby answer.price descending, story.LineOf(answer)
            select new Mistake(story.File, story.LineOf(answer), Describe(answer, story.LineOf(ending)));
        return [.. forgotten.Distinct()];
    }

    /// <summary>An ending that a reader can come to without being reminded of her choice, or null.</summary>
    static StateData? EndingWithout(string choice, StateData question, StateData start, StoryGraph graph)
    {
        var notChosen = StoryGraph.LinksOf(question).Select(way => way.Answer?.storeChoice.id).Except(["", choice]).ToHashSet();
        var reached = new HashSet<StateData>();
        var open = new Stack<StateData>([start]);
        while (open.TryPop(out var state))
        {
            if (graph.IsEnding(state))
                return state;
            if (!reached.Add(state))
                continue;

            // Of a fork that asks for the choice, she can only take the ways above it.
            var ways = graph.WaysFrom(state).TakeWhile(way => choice == "" || way.Answer?.useChoice.id != choice);
            foreach (var (_, next) in ways.Where(way => !notChosen.Contains(way.Answer?.useChoice.id)))
                open.Push(next);
        }

        return null;
    }

    static string Describe(AnswerData answer, int endingLine)
    {
        var price = answer.price > 0 ? $"{answer.price} stars: " : "";
        return answer.storeChoice.id == ""
            ? $"{price}this answer is not remembered"
            : $"{price}'{answer.storeChoice.id}' is not recalled on the way to the ending in line {endingLine}, nor in a later story";
    }
}
