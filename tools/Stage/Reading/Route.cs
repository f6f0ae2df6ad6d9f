using Modules.Story;

namespace Stage.Reading;

/// <summary>One way through a story and its full recap, found by a random walk over the script.</summary>
sealed class Route
{
    /// <summary>Walks that are compared for each reading.</summary>
    const int Attempts = 400;

    /// <summary>The step limit, which ends a walk that loops.</summary>
    const int MaxSteps = 5000;

    readonly StoryCoverage coverage;
    readonly Random random;
    readonly HashSet<string> storedChoices = [];
    readonly HashSet<string> keyScenes = [];
    readonly HashSet<string> newItems = [];

    Route(StoryCoverage coverage, Random random)
    {
        this.coverage = coverage;
        this.random = random;
        Walk(coverage.Find(coverage.Script.storySettingsData.firstStoryState), Answers);
        var newInStory = newItems.Count;
        foreach (var scene in keyScenes.ToList())
            Walk(coverage.Script.FindScene(scene)?.GetFirstState(), picks: null);
        NeedsRecap = newItems.Count > newInStory;
    }

    /// <summary>The indices of the answers and wardrobe exits to take, in order.</summary>
    internal Queue<int> Answers { get; } = [];

    /// <summary>What the reader must have chosen in earlier stories for the forks to go this way.</summary>
    internal HashSet<string> EarlierChoices { get; } = [];

    /// <summary>Whether the full recap at its end shows something new.</summary>
    internal bool NeedsRecap { get; }

    /// <summary>The route that shows most of what is still missing, or null if none shows anything.</summary>
    internal static Route? Plan(StoryCoverage coverage, Random random) =>
        Enumerable.Range(0, Attempts).Select(_ => new Route(coverage, random)).Where(route => route.newItems.Count > 0)
            .MaxBy(route => route.newItems.Count);

    /// <param name="picks">Takes the answers; null in a recap, where the first one is taken.</param>
    void Walk(StateData? state, Queue<int>? picks)
    {
        for (var steps = 0; state is not null && steps < MaxSteps; steps++)
        {
            var link = StoryCoverage.IsFork(state) ? Take(state, FindWay(state.bubbleData.Answers)) : Show(state, picks);
            state = link == state.Name ? null : coverage.Find(link);
        }
    }

    string? Show(StateData state, Queue<int>? picks)
    {
        Count(state.Name!);
        if (state.keyStateData is { enabled: true, cutscene: { } scene })
            keyScenes.Add(scene);

        var answers = StoryCoverage.AnswersOf(state);
        if (answers.Count == 0)
            return state.defaultStateLink;

        var index = picks is null ? 0 : random.Next(answers.Count);
        if (state.HasWardrobe && Outfits.FindFor(state.wardrobeSettings!, index) is null)
            index = 0;
        picks?.Enqueue(index);
        storedChoices.Add(answers[index].storeChoice.id);
        return Take(state, index);
    }

    string Take(StateData state, int index)
    {
        Count(StoryCoverage.AnswerKey(state, index));
        return StoryCoverage.AnswersOf(state)[index].stateLink;
    }

    int FindWay(List<AnswerData> ways)
    {
        if (ways.FindIndex(way => storedChoices.Contains(way.useChoice.id)) is >= 0 and var known)
            return known;

        var index = random.Next(ways.Count);
        storedChoices.Add(ways[index].useChoice.id);
        EarlierChoices.Add(ways[index].useChoice.id);
        return index;
    }

    void Count(string item)
    {
        if (coverage.IsNew(item))
            newItems.Add(item);
    }
}
