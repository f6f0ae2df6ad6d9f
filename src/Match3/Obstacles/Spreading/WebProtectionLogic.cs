using Modules.Match3.Data;

namespace Modules.Match3;

/// <summary>A web catches a movable neighbour at the end of a turn, but never what has to travel to count, such as an artifact.</summary>
public sealed class WebProtectionLogic : SpreadableProtectionLogic
{
    public WebProtectionLogic()
    {
        SpreadLogic = SpreadLogicType.SpreadOnTurnEnd;
        SpreadPriority = 10;
    }

    public override ProtectionType ProtectionType => ProtectionType.Web;

    public override bool CanCellSpreadProtection(Cell cell) =>
        CanCellSpreadProtectionBase(cell, Protection.GetCanSpreadWeb, static content => content.CanSpreadWeb);

    public override bool IsCellAcceptProtectionSpread(Cell cell) =>
        IsCellAcceptProtectionSpreadBase(cell, Protection.GetIsAcceptWebSpread, static content => content.IsAcceptWebSpread);

    public override bool IsCellAcceptProtectionSpread(Board board, Cell cell, List<Cell> availableCells) =>
        IsCellAcceptProtectionSpreadBase(board, cell, availableCells)
        && cell is { Content: { } piece, DenyContentToBeMoved: false }
        && IsCellAcceptProtectionSpread(cell)
        && Array.TrueForAll(board.TargetManager.LevelProgress, goal => goal is ObjectTargetData || !piece.IsTarget(goal));
}
