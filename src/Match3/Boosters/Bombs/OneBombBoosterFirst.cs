namespace Modules.Match3;

/// <summary>A bomb's first blast. The bomb stays, out of reach of all hits, until its second.</summary>
public sealed class OneBombBoosterFirst() : BombBooster(SmallLength)
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        var bomb = board[x, y].Content!;
        base.Execute(board, x, y, damageInfo, isCarpetNeeded);
        bomb.DestroyingType = DestroyingType.TotalDestroying;

        var source = ReusableDamage(damageInfo) ?? DamageInfo.From(bomb);
        DestroySquare(board, source, x, y, isCarpetNeeded, FxType.BombExplosion);
        SecondDestroySquare(board, bomb, source, ObjectType.Bomb, SecondExplosionDelay);
        StopColorBallFx(bomb);
    }

    public override BoardObjectLogic Clone() => new OneBombBoosterFirst();

    static void StopColorBallFx(BoardObject bomb)
    {
        bomb.ShakeModule.StopShake();
        bomb.VisualComponent.DestroyPreDestroyFx();
    }
}
