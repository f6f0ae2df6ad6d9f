using Engine;
using Engine.Drawing;
using Engine.Text;
using Quenlith.Story;

namespace Quenlith;

/// <summary>The description, progress bar and play button beside the menu's large cell.</summary>
public class FeaturedStory : Component
{
    public Label descriptionLabel = null!;
    public Image progressImage = null!;
    public Image goalImage = null!;
    public Sprite? rewardedSprite;
    public LocalizedLabel playLabel = null!;

    public void Show(StorySettings story)
    {
        var save = SaveManager.Instance.Data;
        descriptionLabel.Text = story.StoryDescriptions.Current;
        progressImage.FillAmount = save.ProgressOf(story);
        playLabel.Term = StartStoryPopup.PlayTermOf(story);
        if (save.IsRewarded(story))
            goalImage.Sprite = rewardedSprite;
    }
}
