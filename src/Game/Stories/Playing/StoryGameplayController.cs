using Modules.Story;

namespace Quenlith.Story;

/// <summary>The story player, with its position in the script open to the game.</summary>
public class StoryGameplayController : GameplayController
{
    public StateData CurrentState => currentState;

    public StateData? PreviousState => previousState;

    /// <summary>The names of the states that were played, the latest on top.</summary>
    public Stack<string> PlayedStates => playedStates;
}
