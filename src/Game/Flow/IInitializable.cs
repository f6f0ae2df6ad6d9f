namespace Quenlith;

/// <summary>A manager that is initialized once all managers of its list exist.</summary>
public interface IInitializable
{
    void Initialize();
}
