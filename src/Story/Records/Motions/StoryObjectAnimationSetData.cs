using Engine;

namespace Modules.Story;

/// <summary>Animations that play one after another; the last one loops. An empty set brings the skeleton to rest.</summary>
public class StoryObjectAnimationSetData
{
    [Stored] List<StoryObjectAnimationData> animations = [];

    public StoryObjectAnimationSetData() { }

    public StoryObjectAnimationSetData(StoryObjectAnimationSetData other)
    {
        animations.CopyFrom(other.animations, static item => new StoryObjectAnimationData(item));
    }

    public List<StoryObjectAnimationData> Animations { get => animations; set => animations = value; }
}
