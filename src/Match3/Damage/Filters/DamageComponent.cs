namespace Modules.Match3;

/// <summary>Lets through the kinds of damage that the object accepts.</summary>
public sealed class DamageComponent : IDamageComponent
{
    public bool IsDamageApplicable(int currentHealth, ObjectType objectType, DamageType objectDamageType, DamageInfo damageInfo) =>
        (objectDamageType & damageInfo.damageType) != 0;

    public void OnDamageApplied(DamageType objectDamageType, DamageInfo damageInfo) { }
}
