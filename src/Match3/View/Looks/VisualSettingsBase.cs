using Engine;

namespace Modules.Match3;

/// <summary>The settings that all looks share: how the entity is lifted over the board, and how it reaches the goal panel.</summary>
public abstract class VisualSettingsBase : Asset
{
    public IVisualSorter? visualSorter = new DefaultVisualSorter();
    public ITargetCollectible? targetCollectible = new DefaultTargetCollector();

    /// <summary>A new clone of the sorter.</summary>
    public IVisualSorter? VisualSorter => visualSorter?.Clone();

    /// <summary>A new clone of the collector.</summary>
    public ITargetCollectible? TargetCollectible => targetCollectible?.Clone();
}
