namespace Modules.Match3;

/// <summary>A colour ball merged with a line rocket: a colour turns into line rockets, each along a random axis.</summary>
public sealed class RocketGeneratingColorBallBooster : BoosterGeneratingColorBallBooster
{
    public override BoardObjectLogic Clone() => new RocketGeneratingColorBallBooster();

    protected override ObjectType NextBoosterType() =>
        Match3LevelsManager.Instance.RandomFloat < 0.5f ? ObjectType.HorizontalCracker : ObjectType.VerticalCracker;

    protected override bool IsGeneratedType(ObjectType type) => type is ObjectType.HorizontalCracker or ObjectType.VerticalCracker;
}
