namespace Quenlith;

/// <summary>A manager that is called once a fixed step.</summary>
public interface IFixedUpdatable
{
    void CustomFixedUpdate(float deltaTime);
}
