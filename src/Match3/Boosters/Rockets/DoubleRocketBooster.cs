namespace Modules.Match3;

/// <summary>Two line rockets merged: a cross through the cell.</summary>
public class DoubleRocketBooster : BoardObjectLogic
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        Visuals.Library.Play(FxType.RocketCrossBlast, null, board[x, y].Transform.Position);
        var alongRow = Along(Direction.Horizontal, ObjectType.HorizontalCracker, damageInfo);
        var alongColumn = Along(Direction.Vertical, ObjectType.VerticalCracker, damageInfo);
        new HorizontalRocketBooster().Execute(board, x, y, alongRow, isCarpetNeeded);
        new VerticalRocketBooster().Execute(board, x, y, alongColumn, isCarpetNeeded);
    }

    public override BoardObjectLogic Clone() => new DoubleRocketBooster();

    static DamageInfo? Along(Direction axis, ObjectType rocket, DamageInfo? damageInfo)
    {
        if (damageInfo?.Clone() is not { } damage)
            return null;

        damage.direction = axis;
        damage.type = rocket;
        damage.boosterType = BoosterType.DoubleDRockets;
        damage.isCrackerExecutable = true;
        return damage;
    }
}
