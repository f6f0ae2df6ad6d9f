using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>The cells that hold objects of some kinds.</summary>
public class BoardObjectHighlighter : BaseHighliter
{
    public List<ObjectType> objectTypesForHighlite = [];
    public bool isNeedExactHealth;
    public int exactHealth;

    public override IEnumerable<Cell> GetCells() => PartCells.Where(cell =>
        cell is { IsActiveAndNotSpawner: true, Content: { } content }
        && objectTypesForHighlite.Contains(content.ObjectType)
        && (!isNeedExactHealth || content.Health == exactHealth));
}
