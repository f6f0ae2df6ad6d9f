using Engine;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>The square blast of all bombs, and the fuse between a bomb's first blast and its second.</summary>
/// <param name="length">The side of the square in cells.</param>
public abstract class BombBooster(int length) : BoardObjectLogic
{
    /// <summary>Seconds between the two blasts.</summary>
    public const float SecondExplosionDelay = 1.75f;

    protected const int SmallLength = 3;
    protected const int LargeLength = 5;

    /// <summary>Damages the square around (x, y), cut at the edges of the level part, with the walls inside it but not those around it.</summary>
    public virtual void DestroySquare(Board board, DamageInfo damageSource, int x, int y, bool isCarpetNeeded, FxType? fxType = null)
    {
        if (fxType is { } effect)
            ShowBlast(board, damageSource, IntoPart(board, x, y), effect);

        var min = IntoPart(board, x - length / 2, y - length / 2);
        var max = IntoPart(board, x + length / 2, y + length / 2);
        var direction = damageSource.direction;
        for (var column = min.x; column <= max.x; column++)
        {
            for (var row = min.y; row <= max.y; row++)
            {
                damageSource.direction = InnerSides(column, row, min, max);
                Strike(board, board[column, row], damageSource, isCarpetNeeded);
            }
        }
        damageSource.direction = direction;
    }

    /// <summary>After the delay the bomb blasts again, as a damage of its own and from wherever it has fallen to, and is gone.</summary>
    protected static void SecondDestroySquare(Board board, BoardObject bomb, DamageInfo damageSource, ObjectType bombObjectType, float delay)
    {
        Match3LevelsManager.Host.PlayAudioClip(SoundsLibrary.SfxType.BombIdle);
        var id = bomb.Id;
        CallWithDelay(board, delay, () =>
        {
            if (!bomb.IsAlive() || bomb is not { Cell: { } cell, Health: > 0 } || bomb.Id != id || bomb.ObjectType != bombObjectType)
                return;

            damageSource.MakeUniqueId();
            bomb.UseModule.Use(board, damageSource);
            board.DamageManager.ForceBoardObjectKill(bomb);
            board.DamageManager.ApplyUsualDamage(cell, damageSource, null, allowDamageNeighbor: true);
        });
    }

    static Vector2Int IntoPart(Board board, int x, int y) => new(
        Math.Clamp(x, board.PartStartCellCoordinates.x, board.PartEndCellCoordinates.x),
        Math.Clamp(y, board.PartStartCellCoordinates.y, board.PartEndCellCoordinates.y));

    static Direction InnerSides(int column, int row, Vector2Int min, Vector2Int max) =>
        (column > min.x ? Direction.Left : Direction.None)
        | (column < max.x ? Direction.Right : Direction.None)
        | (row > min.y ? Direction.Down : Direction.None)
        | (row < max.y ? Direction.Up : Direction.None);

    static void Strike(Board board, Cell cell, DamageInfo damage, bool isCarpetNeeded)
    {
        if (cell.IsSuitableForMatch)
            DestroyBoardObject(board, cell, damage, isCarpetNeeded);
        else
            DamageCell(board, cell, damage, isCarpetNeeded);
    }

    /// <summary>A homing rocket that carries a bomb sends a wave of its own.</summary>
    static void ShowBlast(Board board, DamageInfo damage, Vector2Int center, FxType effect)
    {
        Visuals.Library.Play(effect, null, board[center].Transform.Position);
        if (!Visuals.Library.fxs.ContainsKey(effect) || damage.boosterType == BoosterType.TargetBomb)
            return;

        var wave = effect switch
        {
            FxType.HammerBoosterHit => Visuals.Library.GetWaveSettings(InLevelBoosterType.Hammer),
            FxType.BombExplosionLarge => Visuals.Library.GetWaveSettings(BoosterType.BigBomb),
            _ => Visuals.Library.GetWaveSettings(ObjectType.Bomb),
        };
        board.BoostersManager.CreateVisualBoosterEffect(wave, center.x, center.y, Direction.None);
    }
}
