namespace Quenlith;

/// <summary>A manager that is called once a frame, after all other work.</summary>
public interface ILateUpdatable
{
    void CustomLateUpdate(float deltaTime);
}
