using Engine;
using Engine.Interface;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith.Story;

/// <summary>Celebrates a finished story and leads to the next one. During the guided run that is the only way on.</summary>
public class EndStoryPopup : StoryCoverPopup, IClosable
{
    const string NextEpisodeKey = "ui.endstory.nextepisode";
    const string AllReadKey = "ui.endstory.allread";

    /// <summary>Its "%" is replaced by the story's name.</summary>
    public Label episodeNameText = null!;

    /// <summary>Shown when the ending has paid stars; the "%" of its label is replaced by their number.</summary>
    public SceneObject rewardObject = null!;

    public Label rewardText = null!;
    public Button nextEpisodeButton = null!;
    public string? nextEpisodeButtonSfxPath;
    public LocalizedLabel localize = null!;

    StorySettings? nextStorySettings;

    /// <summary>Whether the button to the next story was pressed.</summary>
    public bool IsShowNextEpisode { get; private set; }

    static bool IsFirstStart => SaveManager.Instance.Data.IsFirstStart;

    /// <summary>The settings are the next story of the category, or null.</summary>
    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        nextStorySettings = settings as StorySettings;
        closeButton!.Owner.SetActive(!IsFirstStart && nextStorySettings is not { AnnouncementStory: true });

        var reward = GameManager.Instance.Stories.LastReward;
        rewardObject.SetActive(reward > 0);
        rewardText.FillIn(reward);
    }

    public void Initialize(UiCover? targetUiCover, bool isNextEpisodeEnable, string storyName)
    {
        episodeNameText.FillIn(storyName);
        BorrowCover(targetUiCover);
        if (isNextEpisodeEnable)
            localize.Term = NextEpisodeKey;
        else if (StoriesCategoriesSettings.Instance.GetActualStory() is { } story && SaveManager.Instance.Data.IsCompleted(story))
            localize.Term = AllReadKey;
    }

    public void Close(bool immediately)
    {
        if (!IsFirstStart)
            Quit(immediately);
    }

    public void NextEpisodeButton_OnClick()
    {
        AudioManager.PlayIfNamed(nextEpisodeButtonSfxPath);
        IsShowNextEpisode = true;
        if (IsFirstStart && nextStorySettings is { AnnouncementStory: false } next)
            GameManager.Instance.StartStory(next);
        else
            Close(immediately: false);
    }

    protected override void OnCreated() => nextEpisodeButton.Clicked += NextEpisodeButton_OnClick;
}
