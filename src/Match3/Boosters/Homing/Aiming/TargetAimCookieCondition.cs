namespace Modules.Match3;

/// <summary>No rocket is wasted on a cookie whose way is blocked.</summary>
public sealed class TargetAimCookieCondition : TargetAimCondition
{
    public override bool IsAppliableTo(BoardObject boardObject) => boardObject.ObjectType == ObjectType.Cookie;

    public override bool IsSuitable(BoardObject boardObject, Board board) =>
        board.CookiesManager?.GetCookieMainModuleByObject(boardObject)?.CanMove ?? true;
}
