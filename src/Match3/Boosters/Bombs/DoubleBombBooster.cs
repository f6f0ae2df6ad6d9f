namespace Modules.Match3;

/// <summary>Two bombs merged: the one that is left becomes a double bomb and fires.</summary>
public sealed class DoubleBombBooster : BoardObjectLogic
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        var cell = board[x, y];
        var bomb = cell.Content!;
        bomb.Init(ObjectType.DoubleBomb, bomb.Health, ColorModule.GetSuitableColorFromContent(board, cell), appearAnimation: true);
        bomb.UseModule.Use(board, damageInfo);
    }

    public override BoardObjectLogic Clone() => new DoubleBombBooster();
}
