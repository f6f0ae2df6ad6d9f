namespace Modules.Match3;

/// <summary>A colour ball merged with a homing rocket: a colour turns into homing rockets.</summary>
public sealed class TargetGeneratingColorBallBooster : BoosterGeneratingColorBallBooster
{
    public override BoardObjectLogic Clone() => new TargetGeneratingColorBallBooster();

    protected override ObjectType NextBoosterType() => ObjectType.RocketBooster;

    protected override bool IsGeneratedType(ObjectType type) => type == ObjectType.RocketBooster;
}
