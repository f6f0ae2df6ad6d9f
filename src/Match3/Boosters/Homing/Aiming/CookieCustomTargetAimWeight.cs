namespace Modules.Match3;

/// <summary>The longer a cookie's way still is, the likelier a rocket helps it along.</summary>
public sealed class CookieCustomTargetAimWeight : CustomTargetAimWeight
{
    public override bool IsSuitable(Cell cell) => cell.Content?.ObjectType == ObjectType.Cookie;

    public override float GetWeight(Cell cell) => cell.Content?.Find<CookiePositionModule>()?.WayCount ?? 0;
}
