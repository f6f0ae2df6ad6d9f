/*
 * Stands in for the story's presentation, so that the player's calls can be compared as plain
 * text. Each recording method appends one entry to Calls; those for scene objects then go on to
 * the base class, while camera, speech and transition calls are mostly just noted. Answers and
 * covering transitions report back through a short Sequence, so the player has to wait for them.
 * Answer remembers chosen ids in choices, and ChoiceWasSelected looks them up when a later state
 * asks.
 */
using Engine;
using Engine.Tweens;
using Modules.Story;

namespace Quenlith.Tests.Stories;

/// <summary>Moves real scene objects, writes down every call of the player, and answers a little later as the test says.</summary>
sealed class RecordingPresentation(Transform anchor) : GameplayAreaController(anchor)
{
    const float TransitionSeconds = 0.2f;

    readonly HashSet<string> choices = [];

    /// <summary>
    /// Tests compare these texts literally and append entries of their own, so a changed format or
    /// order breaks their expectations.
    /// </summary>
    internal List<string> Calls { get; } = [];

    /// <summary>The time scale that it sets whenever skipping is allowed.</summary>
    internal float SkipSpeed { get; set; } = 1;

    /// <summary>The answer to take, or the last one where there are fewer.</summary>
    internal int Choice { get; set; }

    internal bool HasEnded => Calls.Contains("EndStory");

    public override void SetSceneObjects(SceneData sceneData)
    {
        Calls.Add($"SetSceneObjects({sceneData.Name})");
        base.SetSceneObjects(sceneData);
    }

    public override void PlaceSceneObjects(StateData state)
    {
        Calls.Add("PlaceSceneObjects");
        base.PlaceSceneObjects(state);
    }

    public override void MoveSceneObjects(StateData stateData, ref float time)
    {
        Calls.Add("MoveSceneObjects");
        base.MoveSceneObjects(stateData, ref time);
    }

    public override void AnimateObjects(StateData stateData)
    {
        // Writes the time scale at this moment; x1 in a run with a high SkipSpeed shows that the
        // skip ended before the animation began.
        Calls.Add($"AnimateObjects(x{Time.Scale})");
        base.AnimateObjects(stateData);
    }

    public override void SetCharacterSubsets(StoryCharacter character, StateCharacterData data) { }

    public override void PlaceCamera(StateCameraData data) => Calls.Add("PlaceCamera");

    public override void MoveCamera(StateCameraData data, ref float time)
    {
        Calls.Add("MoveCamera");
        // Raises the shared duration but never lowers it: with 0.5 coming in and a camera time of
        // 1 it becomes 1, while 2 stays 2.
        time = Math.Max(time, data.time);
    }

    public override void TalkCharacter(StateData data) => Calls.Add("Talk");

    public override void ShowAnswerPanel(StateData data, AnswerResult result) =>
        Answer("ShowAnswerPanel", data.bubbleData.Answers, data.defaultStateLink, result);

    public override void ShowWardrobe(WardrobeSettings data, AnswerResult result) => Answer("ShowWardrobe", data.TransferDatas, null, result);

    public override void HideUiElements() => Calls.Add("HideUiElements");

    public override void AllowForceSkip(bool allow, StateSkipSettings stateSkipSettings)
    {
        Calls.Add($"AllowForceSkip({allow})");
        // The refusing call leaves the speed alone, so a return to normal must come from the code
        // under test.
        if (allow)
            StorySpeed.Set(SkipSpeed);
    }

    public override bool ChoiceWasSelected<T>(IReadOnlyList<T> answers, Action<int, string> redirect)
    {
        Calls.Add("ChoiceWasSelected");
        // Without a match this yields index 0 and a null answer, so the answer and not the index
        // tells whether something was found. The first match wins.
        var (index, answer) = answers.Index().FirstOrDefault(way => choices.Contains(way.Item.useChoice.id));
        if (answer is not null)
            redirect(index, answer.stateLink);
        return answer is not null;
    }

    public override void HideBubble(bool withClear) => Calls.Add($"HideBubble({withClear})");

    public override void ShowAnswerNotifications(AnswerNotificationData notification) => Calls.Add($"Notice({notification.answerNotificationType})");

    public override void ShowTransition(TransitionSettings settings, Action finish)
    {
        Calls.Add($"ShowTransition({settings.type})");
        // Notes "covered" before finish runs, so whatever finish sets off stands behind it in
        // Calls.
        new Sequence().Wait(TransitionSeconds).Call(() => Calls.Add("covered")).Call(finish);
    }

    public override void HideTransition(TransitionSettings settings, Action finish) => Calls.Add($"HideTransition({settings.type},{settings.time})");

    public override bool IsTransitionActive() => false;

    public override void EndStory() => Calls.Add("EndStory");

    void Answer(string call, List<AnswerData> answers, string? defaultLink, AnswerResult result)
    {
        Calls.Add(call);
        // With Choice 2, three answers give index 2, a single one gives 0 and an empty list gives
        // -1, for which no answer is found and the default link is reported.
        var index = Math.Min(Choice, answers.Count - 1);
        var answer = answers.ElementAtOrDefault(index);
        if (answer is { storeChoice.id: not "" })
            choices.Add(answer.storeChoice.id);
        // The delay lets the caller return before the result arrives. An answer's null link also
        // falls back to the default.
        new Sequence().Wait(0.05f).Call(() => result(0, index, answer?.stateLink ?? defaultLink));
    }
}
