namespace Modules.Match3;

/// <summary>The line rocket that clears its row.</summary>
public sealed class HorizontalRocketBooster() : RocketBooster(ObjectType.HorizontalCracker, Direction.Left)
{
    public override BoardObjectLogic Clone() => new HorizontalRocketBooster();
}
