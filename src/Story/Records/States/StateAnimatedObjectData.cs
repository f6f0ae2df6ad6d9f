/*
 * Extends the object record with an animation set, which is cloned both on construction and in
 * CopyParameters so that the copies do not share one.
 */
namespace Modules.Story;

/// <summary>An animated skeleton in a state.</summary>
public class StateAnimatedObjectData : StateObjectData
{
    public StoryObjectAnimationSetData animationData = new();

    public StateAnimatedObjectData() { }

    public StateAnimatedObjectData(StateAnimatedObjectData other) : base(other)
    {
        animationData = new StoryObjectAnimationSetData(other.animationData);
    }

    public override void CopyParameters(StateObjectData source)
    {
        base.CopyParameters(source);
        // A source of another kind throws here, after the base has already copied the pose.
        var other = (StateAnimatedObjectData)source;
        animationData = new StoryObjectAnimationSetData(other.animationData);
    }
}
