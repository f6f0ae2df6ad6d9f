using Modules.Match3;
using static Modules.Match3.InitialBoosterType;

namespace Quenlith;

/// <summary>Puts pairs of boosters on random cells of the board in play.</summary>
public sealed class SpawnHardBoosterOnBoard(HardInitialBoosterType boosterType, int count) : ProductEntity(count), IBoardBoosters
{
    public override float ApplyDuration => SpawnBoosterOnBoard.AppearSeconds;

    public override bool IsBeforeTurnEndActionsAppliable => false;

    public InitialBoosterType[] Boosters => boosterType switch
    {
        HardInitialBoosterType.TwoVerticalOrHorizontalRocket => [VerticalOrHorizontalRocket, VerticalOrHorizontalRocket],
        HardInitialBoosterType.VerticalOrHorizontalRocketAndColorBall => [ColorBall, VerticalOrHorizontalRocket],
        _ => [],
    };

    public override void Apply()
    {
        foreach (var booster in Boosters)
            SpawnBoosterOnBoard.Place(booster, Count);
    }

    /// <summary>Every pair is reported as a bomb.</summary>
    public override string GetName() => AnalyticsKeys.GetBoosterID(Bomb);
}
