namespace Modules.Match3;

/// <summary>A manager that the board updates whenever a fall has ended, wholly or in part.</summary>
public interface IDeferredUpdate
{
    void DeferredUpdate();
}
