namespace Modules.Story;

/// <summary>Animations that a state stores for its wardrobe; the game plays those of the wardrobe itself.</summary>
public class WardrobeAnimations
{
    public StoryObjectAnimationSetData enterAnimationsData = new();
    public List<StoryObjectAnimationSetData> insideAnimationsData = [];
    public List<StoryObjectAnimationSetData> exitAnimationsData = [];

    public WardrobeAnimations() { }

    public WardrobeAnimations(WardrobeAnimations other)
    {
        enterAnimationsData = new StoryObjectAnimationSetData(other.enterAnimationsData);
        insideAnimationsData.CopyFrom(other.insideAnimationsData, static item => new StoryObjectAnimationSetData(item));
        exitAnimationsData.CopyFrom(other.exitAnimationsData, static item => new StoryObjectAnimationSetData(item));
    }
}
