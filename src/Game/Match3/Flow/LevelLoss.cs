using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>What it costs to give a level up.</summary>
static class LevelLoss
{
    /// <summary>Takes a life and reports the loss. A board that still moves can no longer win or lose the level.</summary>
    internal static void Settle(string reason)
    {
        Match3Manager.Instance.State = GameFlowState.LevelFailed;
        LivesManager.Instance.DecrementLivesCount();
        AnalyticsManager.Instance.SendLoseLevelFinishAnalyticsEvent(reason);
    }
}
