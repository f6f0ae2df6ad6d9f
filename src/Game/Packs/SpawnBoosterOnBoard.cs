using Modules.Match3;

namespace Quenlith;

/// <summary>Puts start boosters on random cells of the board in play.</summary>
public class SpawnBoosterOnBoard(InitialBoosterType boosterType, int count) : ProductEntity(count), IBoardBoosters
{
    internal const float AppearSeconds = 0.4f;

    public InitialBoosterType[] Boosters => [boosterType];

    public override float ApplyDuration => AppearSeconds;

    public override bool IsBeforeTurnEndActionsAppliable => false;

    public override void Apply() => Place(boosterType, Count);

    public override string GetName() => $"\"{AnalyticsKeys.GetBoosterID(boosterType)}\": {Count}";

    internal static void Place(InitialBoosterType type, int count)
    {
        var session = Match3Manager.Instance;
        for (var i = 0; i < count; i++)
            session.Board!.BoostersManager.ReplaceWithBoosterAtRandomCell(
                type, session.InitialRocketBoosterMode, SelectBoosterCellMode.SimpleRandom, appearAnimation: true);
    }
}
