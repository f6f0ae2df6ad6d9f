/*
 * Answers the story player's presentation calls with the preview's own widgets, cameras, music
 * source and fade. Answers from the panel and from the wardrobe both pass through Remember before
 * the player gets its result, and ChoiceWasSelected reads the same set when the story forks.
 * Outfits work alike: the wardrobe writes to the store that SetCharacterSubsets dresses from. Both
 * stores exist only in memory, within this object.
 */
using Engine;
using Engine.Sound;
using Engine.Tweens;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>The presentation of the <see cref="StoryPreview"/>: everything is free, and choices last as long as the story is open.</summary>
sealed class PlainPresentation(StoryPreview preview) : GameplayAreaController(preview.Transform)
{
    /// <summary>Seconds that the reader hesitates before the answers glint.</summary>
    const float ReflectionDelay = 4;

    readonly IngameCharacterSaveData outfits = new();
    readonly HashSet<GlobalChoiceData> choices = [];

    Tween? reflectionTimer;
    /// <summary>
    /// Name of the track started last; null until a camera move names one.
    /// </summary>
    string? music;

    StoryWidgets Widgets => preview.widgets;

    public override void SetCharacterSubsets(StoryCharacter character, StateCharacterData data) => DressFromPresets(character, data, outfits);

    public override void PlaceCamera(StateCameraData data) => preview.cameras.PlacePerspectiveCamera(data);

    public override void MoveCamera(StateCameraData data, ref float time)
    {
        preview.cameras.MovePerspectiveCamera(data);
        // Raises the caller's time to that of the camera move and never shortens it: 1 against 2.5
        // becomes 2.5, while 3 stays 3.
        time = Math.Max(time, data.time);
        // States that share a track let it play on; without this check each camera move would
        // restart it.
        if (music == data.music)
            return;

        music = data.music;
        preview.music.clip = Resources.Load<SoundClip>($"Audio/StoryMusic/{music}");
        preview.music.Play();
    }

    public override void TalkCharacter(StateData data) => preview.Get<BubbleManager>().ShowBubble(data.bubbleData);

    public override void HideBubble(bool withClear) => preview.Get<BubbleManager>().ForceHideBubble(withClear);

    public override void ShowAnswerPanel(StateData data, AnswerResult result)
    {
        var panel = Widgets.answerPanel;
        reflectionTimer = StoryTweens.NewSequence().Wait(ReflectionDelay).Call(panel.AnswerButtonTweenSequence.StartAnimation);
        panel.SetData(data, (price, index, link) =>
        {
            // Stops the wait first, so that the glint can't start on a panel that has been
            // answered.
            reflectionTimer.Kill();
            // An index outside the answers gives null, which Remember ignores. The choice is
            // stored before the result is passed on, so a fork reached within that call finds it.
            Remember(data.bubbleData.Answers.ElementAtOrDefault(index));
            result(price, index, link);
            panel.Hide();
        });
    }

    public override void ShowWardrobe(WardrobeSettings data, AnswerResult result)
    {
        var heroine = Characters[0];
        Widgets.ShowWardrobe(data, heroine, (price, index, link) =>
        {
            HideUiElements();
            KeepWardrobeOutfit(heroine, outfits);
            // Unlike the answer panel, this throws when the index is outside the list.
            Remember(data.TransferDatas[index]);
            result(price, index, link);
        });
    }

    public override void HideUiElements() => Widgets.HideWardrobe();

    public override void AllowForceSkip(bool allow, StateSkipSettings stateSkipSettings)
    {
        if (allow)
            Widgets.forceSkipButton.Show(stateSkipSettings, this);
        else
            Widgets.forceSkipButton.Hide();
    }

    /// <summary>A fork by a choice that was made elsewhere, in another story or before the start, takes its first way.</summary>
    public override bool ChoiceWasSelected<T>(IReadOnlyList<T> answers, Action<int, string> redirect)
    {
        // False sorts before true, so ways whose choice was made come first, and the stable sort
        // keeps the script's order among equals. With ways A, B, C and only C chosen the order is
        // C, A, B; with none chosen A leads. Index() runs before the filter, so redirect gets the
        // position in the full list.
        var ways = answers.Index().Where(way => way.Item.useChoice.id != "").OrderBy(way => !choices.Contains(way.Item.useChoice)).ToList();
        if (ways is not [var (index, answer), ..])
            return false;

        redirect(index, answer.stateLink);
        return true;
    }

    public override void ShowAnswerNotifications(AnswerNotificationData notification) => Widgets.ShowAnswerNotifications(notification);

    public override void ShowTransition(TransitionSettings settings, Action finish) => preview.fade.Show(settings, finish);

    public override void HideTransition(TransitionSettings settings, Action finish) => preview.fade.Hide(settings, finish);

    public override bool IsTransitionActive() => preview.fade.InProgress;

    /// <summary>
    /// The label is switched on by the fade's callback, and StoryPreview.HasEnded reads that label.
    /// </summary>
    public override void EndStory() => preview.fade.Show(null, () => preview.endLabel.Owner.SetActive(true));

    void Remember(AnswerData? answer)
    {
        // A choice with an empty id may enter the set too, but ChoiceWasSelected drops such ways
        // before it looks them up.
        if (answer is not null)
            choices.Add(answer.storeChoice);
    }
}
