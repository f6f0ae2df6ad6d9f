/*
 * Holds a skeleton animation's name, speed and mix time as plain values, so copying them field by
 * field gives an independent record.
 */
namespace Modules.Story;

/// <summary>One animation of a skeleton.</summary>
public class StoryObjectAnimationData
{
    public string? name;
    public float timeScale = 1;
    public float mixDuration = 0.25f;

    public StoryObjectAnimationData() { }

    /// <summary>
    /// Leaves timeScale at 1 and mixDuration at 0.25.
    /// </summary>
    public StoryObjectAnimationData(string name) => this.name = name;

    public StoryObjectAnimationData(StoryObjectAnimationData other)
    {
        name = other.name;
        timeScale = other.timeScale;
        mixDuration = other.mixDuration;
    }
}
