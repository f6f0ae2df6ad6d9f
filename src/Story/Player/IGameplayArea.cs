namespace Modules.Story;

/// <summary>The component beside the story player that holds its presentation.</summary>
public interface IGameplayArea
{
    GameplayAreaController GameplayAreaController { get; }
}
