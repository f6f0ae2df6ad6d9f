namespace Quenlith;

/// <summary>A manager that is called once a frame.</summary>
public interface IUpdatable
{
    /// <summary>Receives scaled time, which is 0 while the game is paused.</summary>
    void CustomUpdate(float deltaTime);
}
