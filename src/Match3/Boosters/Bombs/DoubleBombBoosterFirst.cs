namespace Modules.Match3;

/// <summary>A double bomb's first blast.</summary>
public sealed class DoubleBombBoosterFirst() : BombBooster(LargeLength)
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        var bomb = board[x, y].Content!;
        bomb.DestroyingType = DestroyingType.TotalDestroying;

        var source = damageInfo ?? DamageInfo.From(bomb);
        DestroySquare(board, source, x, y, isCarpetNeeded, FxType.BombExplosionLarge);
        SecondDestroySquare(board, bomb, source, ObjectType.DoubleBomb, SecondExplosionDelay);
    }

    public override BoardObjectLogic Clone() => new DoubleBombBoosterFirst();
}
