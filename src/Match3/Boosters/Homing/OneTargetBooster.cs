namespace Modules.Match3;

/// <summary>The homing rocket alone: one rocket, one hit.</summary>
public sealed class OneTargetBooster() : TargetBooster(bigObjectFallDelay: 0.5f)
{
    public override BoardObjectLogic Clone() => new OneTargetBooster();

    protected override void Launch(Board board, DamageInfo source, DamageInfo? trigger, bool isCarpetNeeded)
    {
        if (source.color == ObjectColor.None)
            source.color = board.GetRandomOnBoardColor(isLevelPart: true);
        ChooseTarget(board, source, isCarpetNeeded);
    }
}
