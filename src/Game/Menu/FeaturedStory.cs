using Engine;
using Engine.Drawing;
using Engine.Text;
using Quenlith.Story;

namespace Quenlith;

/// <summary>What stands beside the menu's large cell: what its story is about, and how far it has been read.</summary>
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
