using Modules.Match3.Blueprints;

namespace Modules.Match3;

/// <summary>A homing rocket merged with a bomb: it sets off one blast of the double bomb at its target.</summary>
public sealed class TargetBombBooster() : TargetBooster(bigObjectFallDelay: 0)
{
    public override BoardObjectLogic Clone() => new TargetBombBooster();

    protected override void Launch(Board board, DamageInfo source, DamageInfo? trigger, bool isCarpetNeeded) =>
        ChooseTarget(board, source, isCarpetNeeded);

    protected override ObjectType CarriedType(DamageInfo source) => ObjectType.Bomb;

    /// <summary>The double bomb's logic at health 1 is its last blast, which needs no bomb in the cell.</summary>
    protected override void ActivateBoardObject(Board board, Cell cell, DamageInfo damageSource, bool isCarpetNeeded)
    {
        damageSource.type = ObjectType.Bomb;
        PlayBlastOf(ObjectType.DoubleBomb);
        Library.Blueprints?[ObjectType.DoubleBomb]?[1].ExternalLogic?.Clone().Execute(board, cell.X, cell.Y, damageSource, isCarpetNeeded);
    }
}
