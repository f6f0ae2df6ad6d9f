using Engine.Particles;
using Modules.Match3.Data;
using static Modules.Match3.Sounds.SoundsLibrary;

namespace Modules.Match3;

/// <summary>A mirror that is hit leaves a plain piece in the colour of what hit it. Its cell is locked until then.</summary>
public sealed class MirrorBooster : BoardObjectLogic, IEntityLocker
{
    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        if (board[x, y] is not { Content: { IsIndestructible: false } mirror } cell)
            return;

        var color = damageInfo is { color: not ObjectColor.None } ? damageInfo.color : board.GetRandomOnBoardColor(isLevelPart: true);
        GenerateBoardObject(board, cell, mirror, new BoardObjectData(ObjectType.Object, color));
    }

    /// <summary>A mirror never loses health; one that a goal needs is collected.</summary>
    public override bool TryDetachObject(Board board, BoardObject content)
    {
        board.TargetManager.TryProcessTarget(content, null, isForced: true);
        return true;
    }

    public override BoardObjectLogic Clone() => new MirrorBooster();

    /// <summary>Returns the seconds that the change takes.</summary>
    static float ShowExplosion(Cell cell) =>
        Visuals.Library[FxType.MirrorExplosion, cell.Transform, cell.Transform.Position]?.Find<ParticleSystem>()?.duration
        ?? Settings.Match3.OnBoardSpawnDelay;

    /// <summary>What is still in the cell is collected if a goal needs it, and else becomes the piece itself.</summary>
    static BoardObject PlacePiece(Board board, Cell cell, BoardObjectData piece)
    {
        cell.Content?.VisualComponent.DeleteIdleEffects();
        board.TargetManager.TryProcessTarget(cell.Content);
        return cell.Content?.Init(piece, appearAnimation: true) ?? board.ObjectsPool.SpawnOn(cell, piece, null, appearAnimation: false);
    }

    /// <summary>Holds the mirror and its cell while the explosion plays.</summary>
    void GenerateBoardObject(Board board, Cell cell, BoardObject mirror, BoardObjectData piece)
    {
        cell.LockFalling(this);
        cell.LockBonus(this);
        mirror.IsIndestructible = true;
        mirror.FallModule.Enabled = false;
        mirror.MoveModule.Enabled = false;
        mirror.VisualComponent.Bounce();
        CallWithDelay(board, ShowExplosion(cell), () => Spawn(board, cell, piece));
    }

    /// <summary>The locks are released last, so that nothing starts to fall into the cell before the piece is there.</summary>
    void Spawn(Board board, Cell cell, BoardObjectData piece)
    {
        if (cell.Content?.ObjectType is not (ObjectType.Hamster or ObjectType.Cookie))
            PlacePiece(board, cell, piece).VisualComponent.Bounce();

        cell.UnlockBonus(this);
        cell.UnLockFalling(this);
        Match3LevelsManager.Host.PlayAudioClip(SfxType.MirrorSpawn, fade: false);
        board.ProcessTurn();
    }
}
