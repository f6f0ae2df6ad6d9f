namespace Modules.Singletons;

/// <summary>A component of which the game has one.</summary>
public interface ISingletonComponent
{
    bool IsSingletonObject { get; }
}
