namespace Modules.Match3;

/// <summary>Lets every damage through. Not used by the game.</summary>
public sealed class DrawingsDamageComponent : IDamageComponent
{
    public bool IsDamageApplicable(int currentHealth, ObjectType objectType, DamageType objectDamageType, DamageInfo damageInfo) => true;

    public void OnDamageApplied(DamageType objectDamageType, DamageInfo damageInfo) { }
}
