namespace Modules.Story;

/// <summary>An action that concerns one character.</summary>
public class GameplayCharacterAction : GameplayAction
{
    public string? CharacterId { get; set; }
}
