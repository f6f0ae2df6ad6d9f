using Modules.Story;

namespace Quenlith.Story;

/// <summary>
/// Chooses the state that a save resumes at. Silent states that go on by themselves are passed over: the story compiler adds and
/// drops them as lines are edited, so a save that named one might not survive an update.
/// </summary>
sealed class ResumePoints(IReadOnlyDictionary<string, StateData> states)
{
    /// <summary>The state to save once this one has been entered.</summary>
    internal StateData AfterEntering(StateData state) =>
        IsSilent(state) && Find(state.defaultStateLink) is { } next ? BeforeEntering(next) : state;

    /// <summary>The state to save while the story is on its way to this one.</summary>
    internal StateData BeforeEntering(StateData state)
    {
        var passed = new HashSet<StateData>();
        while (IsSilent(state) && !ChangesSave(state) && passed.Add(state) && Find(state.defaultStateLink) is { } next)
            state = next;
        return state;
    }

    /// <summary>A fork is never shown, so a story that starts at one starts on the way that it takes.</summary>
    internal string FollowFork(string state)
    {
        var ways = states[state].bubbleData.Answers;
        return RecalledChoices.FindWay(ways) is { } index && Find(ways[index].stateLink) is { } next ? next.Name! : state;
    }

    /// <summary>The state of that name, or null.</summary>
    internal StateData? Find(string? name) => name is null ? null : states.GetValueOrDefault(name);

    static bool IsSilent(StateData state) =>
        state is { waitForTap: false, HasWardrobe: false, bubbleData: { Replics.Current: "", Answers.Count: 0 } };

    /// <summary>Entering the state adds a recap scene or switches an outfit's source, so it must not be skipped.</summary>
    static bool ChangesSave(StateData state) =>
        state.keyStateData.enabled || state.Characters.Exists(character => character.overrideCloth);
}
