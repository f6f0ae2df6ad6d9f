namespace Quenlith;

/// <summary>A manager with work to do when all managers of its list exist.</summary>
public interface IInitializable
{
    void Initialize();
}
