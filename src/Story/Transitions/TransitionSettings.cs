namespace Modules.Story;

/// <summary>How one half of a transition looks, covering or uncovering the screen.</summary>
public class TransitionSettings
{
    public TransitionType type = TransitionType.Fade;
    public TransitionDirection direction = TransitionDirection.Forward;

    /// <summary>The duration in seconds.</summary>
    public float time = 1;

    public TransitionSettings() { }

    public TransitionSettings(TransitionType type, TransitionDirection direction, float time)
    {
        this.type = type;
        this.direction = direction;
        this.time = time;
    }

    public TransitionSettings(TransitionSettings source) : this(source.type, source.direction, source.time) { }
}
