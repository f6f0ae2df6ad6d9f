namespace Modules.Match3.Data;

/// <summary>Uncover things that lie hidden under tiles.</summary>
public class UnderTileTargetData : TargetData
{
    public List<UnderTileObjectPlacementArea>? PlacementAreas;

    public UnderTileTargetData() { }

    public UnderTileTargetData(ushort count, List<UnderTileObjectPlacementArea>? placementAreas) : base(count) =>
        PlacementAreas = placementAreas;

    public override bool IsValidObject(BoardObject boardObject) => boardObject.Cell?.UnderTileObject is not null;

    public override UnderTileTargetData Clone() => new(Count, PlacementAreas);
}
