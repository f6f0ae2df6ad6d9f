namespace Quenlith.Story;

/// <summary>Asks before a story, and those after it in its category, are begun anew.</summary>
public class ReplayStoryPopup : QuestionPopup
{
    StorySettings cachedStorySettings = null!;

    /// <summary>The settings are the story.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        cachedStorySettings = (StorySettings)settings!;
    }

    protected override void YesButton_OnClick()
    {
        base.YesButton_OnClick();
        GameManager.Instance.ResetStory(cachedStorySettings);
    }
}
