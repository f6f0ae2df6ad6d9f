namespace Modules.Story;

/// <summary>How the skip button hurries through the motions of a state.</summary>
public class StateSkipSettings
{
    public StateSkipType stateSkipType;
    public float stateSkipSpeed = 10;
    public TransitionPairSettings transitionSettings = new();

    public StateSkipSettings() { }

    public StateSkipSettings(StateSkipSettings other)
    {
        stateSkipType = other.stateSkipType;
        stateSkipSpeed = other.stateSkipSpeed;
        transitionSettings = new TransitionPairSettings(other.transitionSettings);
    }
}
