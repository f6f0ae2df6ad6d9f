namespace Modules.Match3;

/// <summary>Two homing rockets merged: three rockets start one after another, each at a cell of its own.</summary>
public sealed class DoubleTargetBooster() : TargetBooster(bigObjectFallDelay: 0.5f)
{
    const int RocketsCount = 3;
    const float FirstRocketRadius = 225;
    const float RocketRadiusDelta = 25;
    const float DeltaDelay = 0.3f;

    public override BoardObjectLogic Clone() => new DoubleTargetBooster();

    protected override void Launch(Board board, DamageInfo source, DamageInfo? trigger, bool isCarpetNeeded)
    {
        for (var i = 0; i < RocketsCount; i++)
            ChooseTarget(board, source, isCarpetNeeded, FirstRocketRadius - RocketRadiusDelta * i, DeltaDelay * i, isNeedPlaySound: true);
    }
}
