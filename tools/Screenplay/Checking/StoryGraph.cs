using Modules.Story;

namespace Screenplay;

/// <summary>The directed graph of a story's states.</summary>
sealed class StoryGraph
{
    readonly Dictionary<string, StateData> byName = [];
    readonly Dictionary<StateData, SceneData> scenes = [];
    readonly HashSet<SceneData> recapScenes;

    internal StoryGraph(CompiledStory story)
    {
        recapScenes = story.RecapScenes;
        story.Script.ForeEachState((scene, _, state) =>
        {
            States.Add(state);
            byName[state.Name!] = state;
            scenes[state] = scene;
        });
        First = byName.GetValueOrDefault(story.Script.storySettingsData.firstStoryState);
    }

    /// <summary>In the order in which they are written.</summary>
    internal List<StateData> States { get; } = [];

    internal StateData? First { get; }

    internal static bool IsFork(StateData state) => state.bubbleData.Answers.Exists(answer => answer.useChoice.id != "");

    /// <summary>Every link out of a state, with the answer or wardrobe exit that holds it.</summary>
    internal static List<(AnswerData? Answer, string Link)> LinksOf(StateData state)
    {
        var answers = state.HasWardrobe ? state.wardrobeSettings!.TransferDatas : state.bubbleData.Answers;
        return answers.Count == 0 ? [(null, state.defaultStateLink ?? "")] : answers.ConvertAll(answer => ((AnswerData?)answer, answer.stateLink));
    }

    internal SceneData SceneOf(StateData state) => scenes[state];

    internal bool IsInRecap(StateData state) => recapScenes.Contains(scenes[state]);

    internal bool IsEnding(StateData state) => !IsInRecap(state) && LinksOf(state).Exists(way => way.Link == "");

    /// <summary>Whether some link of the state leads to no state.</summary>
    internal bool LeadsOut(StateData state) => LinksOf(state).Exists(way => !byName.ContainsKey(way.Link));

    internal IEnumerable<(AnswerData? Answer, StateData Next)> WaysFrom(StateData state) =>
        LinksOf(state).Where(way => byName.ContainsKey(way.Link)).Select(way => (way.Answer, byName[way.Link]));

    /// <summary>The states that can be reached from some, taking only the answers that are allowed.</summary>
    internal HashSet<StateData> Reach(IEnumerable<StateData?> starts, Func<AnswerData?, bool>? isAllowed = null)
    {
        var reached = new HashSet<StateData>();
        var open = new Stack<StateData>(starts.OfType<StateData>());
        while (open.TryPop(out var state))
            if (reached.Add(state))
                foreach (var (_, next) in WaysFrom(state).Where(way => isAllowed?.Invoke(way.Answer) ?? true))
                    open.Push(next);
        return reached;
    }
}
