namespace Modules.Match3;

/// <summary>The trowel: it strikes one cell. Its walls are struck too, unless a layer takes the blow.</summary>
public sealed class HummerInLvlBooster : BoardObjectLogic
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        base.Execute(board, x, y, damageInfo, isCarpetNeeded);
        var cell = board[x, y];
        var damage = damageInfo?.Clone() ?? DamageInfo.From(cell.Content);
        damage.isDamageAppliedToWalls = cell.Protections.Count == 0 && cell.Content is not { Protections.Count: > 0 };
        DestroyBoardObject(board, cell, damage, isCarpetNeeded);
    }

    public override BoardObjectLogic Clone() => new HummerInLvlBooster();
}
