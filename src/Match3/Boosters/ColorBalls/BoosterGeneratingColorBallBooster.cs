namespace Modules.Match3;

/// <summary>A colour ball merged with another booster: its rays turn pieces into that booster, and explosion mode fires them all.</summary>
public abstract class BoosterGeneratingColorBallBooster : ColorBallBooster
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        finishAction = () => board.StartExplosion(isFromFinalSequence: false);
        base.Execute(board, x, y, damageInfo, isCarpetNeeded);
    }

    public override int GetObjectLevel(int x, int y, int i, int j) => ChebyshevDistance(x, y, i, j);

    /// <summary>The kind of booster that the next target becomes.</summary>
    protected abstract ObjectType NextBoosterType();

    /// <summary>Whether the kind is one that this ball makes. Such boosters are fired with the new ones.</summary>
    protected abstract bool IsGeneratedType(ObjectType type);

    protected override bool IsCellTypeAvailable(Cell cell) =>
        base.IsCellTypeAvailable(cell) || cell.Content is { } content && IsGeneratedType(content.ObjectType);

    protected override void ChangeBoardObject(Board board, Cell cell, DamageInfo damageSource, bool isCarpetNeeded)
    {
        DestroyAndChangeBoardObject(board, cell, NextBoosterType());

        // A new booster is held like the piece before it: if it fell out of its cell, it would never be fired.
        if (cell.Content is { } target)
            Hold(target);
    }

    /// <summary>The boosters stay marked for explosion mode, and must not match by colour before that.</summary>
    protected override void Release(BoardObject target)
    {
        target.IsIndestructible = false;
        target.ShakeModule.StopShake();
        target.UpdateProperties();
        if (target is { IsBooster: true, Protections.Count: 0 })
            target.ColorModule.SetCanBeMatched(false);
    }

    static void DestroyAndChangeBoardObject(Board board, Cell cell, ObjectType objectType)
    {
        if (cell.Content is not { Protections.Count: 0 } piece || !IsColoredPieceOrMail(cell))
            return;

        var color = piece.Color;
        if (board.TargetManager.IsObjectTarget(piece))
            board.TargetManager.TryProcessTarget(piece);
        else
            board.DamageManager.ForceBoardObjectKill(piece);
        board.ObjectsPool.SpawnOn(cell, objectType, color, hp: 0, appearAnimation: true).ColorModule.SetCanBeMatched(false);
    }
}
