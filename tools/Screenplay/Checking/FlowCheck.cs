using Modules.Story;

namespace Screenplay;

/// <summary>Finds states that nothing reaches, loops without a way out, and endings that don't count as one.</summary>
static class FlowCheck
{
    internal static void Run(CompiledStory story, StoryGraph graph)
    {
        if (graph.First is null)
        {
            story.Report(1, "the story has no first state");
            return;
        }

        var recapped = graph.States.Select(state => state.keyStateData.cutscene).OfType<string>();
        var reached = graph.Reach([graph.First, .. recapped.Select(name => story.Script.FindScene(name)?.GetFirstState())]);
        ReportFirstOfEach(story, graph, [.. graph.States.Except(reached)], "nothing reaches this state");

        var trapped = graph.States.FindAll(state => reached.Contains(state) && !graph.Reach([state]).Any(graph.LeadsOut));
        var looping = trapped.FindAll(state => graph.Reach(graph.WaysFrom(state).Select(way => way.Next)).Contains(state));
        ReportFirstOfEach(story, graph, looping, "loop without a way out");

        foreach (var state in reached.Except(looping))
            CheckLinks(story, graph, state);
    }

    /// <summary>One report is enough for a state and all that follow from it.</summary>
    static void ReportFirstOfEach(CompiledStory story, StoryGraph graph, List<StateData> states, string mistake)
    {
        var covered = new HashSet<StateData>();
        foreach (var state in states.Where(state => !covered.Contains(state)))
        {
            story.Report(state, mistake);
            covered.UnionWith(graph.Reach([state]));
        }
    }

    static void CheckLinks(CompiledStory story, StoryGraph graph, StateData state)
    {
        if (graph.WaysFrom(state).Any(way => way.Next == state))
            story.Report(state, "this state leads straight back to itself, which would end the story; put a line between");
        if (graph.IsEnding(state) && state.stateProgress != 1)
            story.Report(state, "the story can end here, but its progress is not 1; end it after a line of its own");
        if (graph.IsEnding(state) && StoryGraph.IsFork(state))
            story.Report(state, "a way of this fork ends the story without a line");
        if (state.stateProgress > 1 || state.stateProgress == 1 && graph.WaysFrom(state).Any())
            story.Report(state, "the progress must stay below 1 until the story ends");
        if (state.bubbleData.Answers.Count > StoryLayout.MostAnswers && !StoryGraph.IsFork(state))
            story.Report(state, $"a choice has at most {StoryLayout.MostAnswers} answers");
    }
}
