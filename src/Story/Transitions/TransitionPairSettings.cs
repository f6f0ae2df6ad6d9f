namespace Modules.Story;

/// <summary>Both halves of a transition: covering the screen before a change, and uncovering it after.</summary>
public class TransitionPairSettings
{
    public TransitionSettings showTransitionSettings;
    public TransitionSettings hideTransitionSettings;

    public TransitionPairSettings() : this(new TransitionSettings(), new TransitionSettings()) { }

    public TransitionPairSettings(TransitionSettings showTransitionSettings, TransitionSettings hideTransitionSettings)
    {
        this.showTransitionSettings = showTransitionSettings;
        this.hideTransitionSettings = hideTransitionSettings;
    }

    public TransitionPairSettings(TransitionPairSettings source)
        : this(new TransitionSettings(source.showTransitionSettings), new TransitionSettings(source.hideTransitionSettings)) { }

    /// <summary>A plain fade that takes as long each way.</summary>
    public static TransitionPairSettings Fading(float seconds) =>
        new(new TransitionSettings { time = seconds }, new TransitionSettings { time = seconds });
}
