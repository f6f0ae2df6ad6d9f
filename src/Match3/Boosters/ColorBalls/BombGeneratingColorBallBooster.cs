namespace Modules.Match3;

/// <summary>A colour ball merged with a bomb: a colour turns into bombs.</summary>
public sealed class BombGeneratingColorBallBooster : BoosterGeneratingColorBallBooster
{
    public override BoardObjectLogic Clone() => new BombGeneratingColorBallBooster();

    protected override ObjectType NextBoosterType() => ObjectType.Bomb;

    protected override bool IsGeneratedType(ObjectType type) => type == ObjectType.Bomb;
}
