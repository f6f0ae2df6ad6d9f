using Engine;

namespace Modules.Match3;

/// <summary>What every look says: how its entity is lifted over the board, and how it reaches the goal panel.</summary>
public abstract class VisualSettingsBase : Asset
{
    public IVisualSorter? visualSorter = new DefaultVisualSorter();
    public ITargetCollectible? targetCollectible = new DefaultTargetCollector();

    /// <summary>A sorter of the caller's own.</summary>
    public IVisualSorter? VisualSorter => visualSorter?.Clone();

    /// <summary>A collector of the caller's own.</summary>
    public ITargetCollectible? TargetCollectible => targetCollectible?.Clone();
}
