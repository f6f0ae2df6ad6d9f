namespace Modules.Match3;

/// <summary>The tool that strikes a cell and fires a line rocket along its row and one along its column. Not used by the game.</summary>
public sealed class CrossInLvlBooster : DoubleRocketBooster
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        new HorizontalRocketBooster().Execute(board, x, y, damageInfo?.Clone(), isCarpetNeeded);
        new VerticalRocketBooster().Execute(board, x, y, damageInfo?.Clone(), isCarpetNeeded);
        DestroyBoardObject(board, board[x, y], damageInfo ?? DamageInfo.From(board[x, y].Content), isCarpetNeeded);
    }

    public override BoardObjectLogic Clone() => new CrossInLvlBooster();
}
