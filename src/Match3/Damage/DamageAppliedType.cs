namespace Modules.Match3;

/// <summary>The result of offering a hit to a board object.</summary>
public enum DamageAppliedType
{
    None = 0,

    /// <summary>A layer on the object took it.</summary>
    Protection = 1,

    /// <summary>It reaches the object itself.</summary>
    Object = 2,

    /// <summary>A layer on the object stopped it without being damaged.</summary>
    ProtectionAbsorbed = 3,

    /// <summary>The object's damage filter refused it.</summary>
    DamageComponentAbsorbed = 4,
}
