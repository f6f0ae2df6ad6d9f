namespace Modules.Match3;

/// <summary>A layer that only its own colour, a tool or a booster's direct hit can damage. Without a colour it is an ordinary layer.</summary>
public sealed class ColoredProtection : Protection
{
    public override bool IsHitAvailable(DamageInfo damageInfo) =>
        Color == ObjectColor.None
        || damageInfo.color == Color
        || damageInfo.inLevelBoosterType != InLevelBoosterType.None
        || damageInfo.boosterType != BoosterType.None && damageInfo.damageType.HasFlag(DamageType.UsualDestroy);
}
