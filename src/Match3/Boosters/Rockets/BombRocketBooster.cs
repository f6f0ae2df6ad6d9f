namespace Modules.Match3;

/// <summary>A line rocket merged with a bomb: a cross of three rows and three columns, whose outer lines follow a step behind.</summary>
public sealed class BombRocketBooster : BoardObjectLogic
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        Visuals.Library.Play(FxType.BombRocketBlast, null, board[x, y].Transform.Position);
        var source = damageInfo?.Clone();
        Fire(new HorizontalRocketBooster(), x, y);
        Fire(new VerticalRocketBooster(), x, y);

        source?.isApplyBoosterEffect = false;
        CallWithDelay(board, BaseRocket.FlyDuration, () =>
        {
            Fire(new HorizontalRocketBooster(), x, y - 1);
            Fire(new HorizontalRocketBooster(), x, y + 1);
            Fire(new VerticalRocketBooster(), x - 1, y);
            Fire(new VerticalRocketBooster(), x + 1, y);
        });

        void Fire(RocketBooster rocket, int column, int row)
        {
            if (board.IsCellInLevelPart(column, row))
                rocket.Execute(board, column, row, source?.Clone(), isCarpetNeeded);
        }
    }

    public override BoardObjectLogic Clone() => new BombRocketBooster();
}
