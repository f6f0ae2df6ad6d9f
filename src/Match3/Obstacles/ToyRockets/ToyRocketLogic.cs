using System.Numerics;
using Engine;
using Modules.Logging;
using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>A full toy rocket flies from its tip to the edge of the level part, and destroys what it meets whatever its layers and health.</summary>
public sealed class ToyRocketLogic : BoardObjectLogic, IEntityLocker
{
    public IEntityLocker CellLocker => this;

    public override void Execute(Board board, int x, int y, DamageInfo? damageInfo, bool isCarpetNeeded)
    {
        base.Execute(board, x, y, damageInfo, isCarpetNeeded);
        var rocket = board[x, y].Content!;
        var damage = ReusableDamage(damageInfo) ?? DamageOf(rocket);
        var covered = rocket.BigObjectComponent!.BigObjectCells.ToList();
        if (rocket.HasProtection(ProtectionType.Carpet))
            covered.FindAll(cell => !ProtectionManager.IsCellOrContentProtectedWith(cell, ProtectionType.Carpet)).ForEach(SendCarpetCreationEvent);
        covered.ForEach(RemoveLayers);

        if (damage.direction is Direction.Left or Direction.Up or Direction.Right or Direction.Down)
            new BaseRocket(damage.direction).DestroyLinePart(board, damage, x, y, isCarpetNeeded, DestroyObstacle, CreateCrackerPart, CellLocker);
        else
            CustomDebug.LogError($"Wrong direction: {damage.direction} for ToyRocketLogic");
    }

    public override BoardObjectLogic Clone() => new ToyRocketLogic();

    static DamageInfo DamageOf(BoardObject rocket)
    {
        var damage = DamageInfo.From(rocket);
        damage.direction = rocket.BigObjectOrientation;
        damage.damageType = DamageType.UsualDestroy;
        return damage;
    }

    /// <summary>Only the cell's carpet stays.</summary>
    static void RemoveLayers(Cell cell)
    {
        ProtectionManager.RemoveAllObjectProtections(cell.Content);
        ProtectionManager.RemoveProtections([.. cell.Protections.Where(layer => layer.ProtectionType != ProtectionType.Carpet)]);
    }

    static BoosterObject CreateCrackerPart(Cell cell, ObjectColor objectColor, Direction direction, Vector3 localScale)
    {
        var template = Library.Blueprints?[ObjectType.ToyRocket]?[1].ExternalBoosterObject;
        var part = template?.Instantiate(null, cell.Transform.Position) ?? new SceneObject("ToyRocket").Add<BoosterObject>();
        part.Init(cell, direction, objectColor, localScale);
        return part;
    }

    void DestroyObstacle(Board board, Cell cell, float time, DamageInfo damageSource, bool isCarpetNeeded, Action? destroyCallback)
    {
        // Losing its layers may collect the content, so it is read only afterwards.
        RemoveLayers(cell);
        if (cell.Content is not { IsArtifactKind: false, ObjectType: not ObjectType.ToyRocket } content)
            return;

        // At health 1 a mail box refuses every hit, and would never send a letter again.
        if (content is { Health: > 1, ObjectType: not ObjectType.MailBox })
        {
            content.SetHealth(1, null);
            content.UpdateView();
        }

        switch (content.ObjectType)
        {
            case ObjectType.Gift:
                content.UseModule.Use(board, damageSource);
                board.DamageManager.ForceBoardObjectKill(content);
                break;
            case ObjectType.Candle:
                board.TargetManager.TryProcessTarget(content);
                break;
            case ObjectType.Diamond:
                break;
            case ObjectType.Mirror:
                content.SetHealth(0, null);
                goto default;
            default:
                DestroyBoardObject(board, cell, damageSource, isCarpetNeeded, CellLocker, destroyCallback);
                break;
        }
    }
}
