namespace Modules.Match3.Blueprints;

/// <summary>Cells that a homing rocket likes equally well.</summary>
public sealed class PriorityElement
{
    public List<BoardObjectInfo> ObjectPriorities { get; init; } = [];
}
