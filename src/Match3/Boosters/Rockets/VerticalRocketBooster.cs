namespace Modules.Match3;

/// <summary>The line rocket that clears its column.</summary>
public sealed class VerticalRocketBooster() : RocketBooster(ObjectType.VerticalCracker, Direction.Up)
{
    public override BoardObjectLogic Clone() => new VerticalRocketBooster();
}
