namespace Modules.Match3;

/// <summary>A manager that the board updates every frame once play has started, whether the manager is enabled or not.</summary>
public interface ILiveUpdate
{
    void LiveUpdate();
}
