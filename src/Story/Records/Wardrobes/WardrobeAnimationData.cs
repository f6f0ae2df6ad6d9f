namespace Modules.Story;

/// <summary>What the heroine plays when the price bar reaches a star, and when that outfit is chosen.</summary>
public class WardrobeAnimationData
{
    public StoryObjectAnimationSetData enterAnimationSet = new();
    public StoryObjectAnimationSetData exitAnimationSet = new();

    public WardrobeAnimationData() { }

    public WardrobeAnimationData(WardrobeAnimationData other)
    {
        enterAnimationSet = new StoryObjectAnimationSetData(other.enterAnimationSet);
        exitAnimationSet = new StoryObjectAnimationSetData(other.exitAnimationSet);
    }
}
