namespace Modules.Story;

/// <summary>An action that concerns one character. Not used by the game.</summary>
public class GameplayCharacterAction : GameplayAction
{
    public string? CharacterId { get; set; }
}
