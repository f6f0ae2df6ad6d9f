namespace Quenlith;

/// <summary>A manager that is called once a frame.</summary>
public interface IUpdatable
{
    /// <summary>The time is that of the game, which stands still in a pause.</summary>
    void CustomUpdate(float deltaTime);
}
