namespace Modules.Match3;

/// <summary>Oil runs onto a bare floor with the player's first match of a turn.</summary>
public sealed class OilProtectionLogic : SpreadableProtectionLogic
{
    public OilProtectionLogic()
    {
        SpreadLogic = SpreadLogicType.SpreadOnMatch;
        SpreadPriority = 20;
        FastExtensionAfterRelease = true;
    }

    public override ProtectionType ProtectionType => ProtectionType.Oil;

    public override bool CanCellSpreadProtection(Cell cell) =>
        CanCellSpreadProtectionBase(cell, Protection.GetCanSpreadOil, static content => content.CanSpreadOil);

    public override bool IsCellAcceptProtectionSpread(Cell cell) =>
        IsCellAcceptProtectionSpreadBase(cell, Protection.GetIsAcceptOilSpread, static content => content.IsAcceptOilSpread);

    public override bool IsCellAcceptProtectionSpread(Board board, Cell cell, List<Cell> availableCells) =>
        IsCellAcceptProtectionSpreadBase(board, cell, availableCells)
        && cell.Protections is []
        && IsCellAcceptProtectionSpread(cell);

    /// <summary>Broken ice or chains take the oil below them along.</summary>
    public override void OnOtherProtectionRemovedFromProtectedCell(Cell cell, Protection protection)
    {
        if (protection.ProtectionType is ProtectionType.Ice or ProtectionType.Chains
            && cell is { IsActive: true, Content: null or { DestroyingType: DestroyingType.None } }
            && cell.GetProtection(ProtectionType.Oil) is { } oil)
            ProtectionManager.RemoveProtection(null, oil);
    }
}
