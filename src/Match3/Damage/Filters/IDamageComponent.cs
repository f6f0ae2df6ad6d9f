namespace Modules.Match3;

/// <summary>A damage filter: lets a kind of object refuse hits that the general rules would let through.</summary>
public interface IDamageComponent
{
    /// <summary>False refuses the hit. <paramref name="objectDamageType"/> is the set of kinds that the object accepts.</summary>
    bool IsDamageApplicable(int currentHealth, ObjectType objectType, DamageType objectDamageType, DamageInfo damageInfo);

    /// <summary>Called after the object has taken the damage.</summary>
    void OnDamageApplied(DamageType objectDamageType, DamageInfo damageInfo);
}
