namespace Modules.Match3;

/// <summary>A second blast, which deals the damage that it is handed.</summary>
public abstract class BombBoosterSecond(int length, FxType fxType) : BombBooster(length)
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        base.Execute(board, x, y, damageInfo, isCarpetNeeded);
        DestroySquare(board, damageInfo ?? DamageInfo.From(board[x, y].Content), x, y, isCarpetNeeded, fxType);
    }
}
