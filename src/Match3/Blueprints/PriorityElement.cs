namespace Modules.Match3.Blueprints;

/// <summary>One priority level of a homing rocket's aim: kinds of cells that rank equally.</summary>
public sealed class PriorityElement
{
    public List<BoardObjectInfo> ObjectPriorities { get; init; } = [];
}
