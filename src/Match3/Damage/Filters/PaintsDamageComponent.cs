namespace Modules.Match3;

/// <summary>A box of paints counts a match or a blast once, however many of its cells are reached.</summary>
public sealed class PaintsDamageComponent : IDamageComponent
{
    readonly TakenDamages taken = new();

    public bool IsDamageApplicable(int currentHealth, ObjectType objectType, DamageType objectDamageType, DamageInfo damageInfo) =>
        !taken.Contains(damageInfo);

    public void OnDamageApplied(DamageType objectDamageType, DamageInfo damageInfo) => taken.Add(damageInfo);
}
