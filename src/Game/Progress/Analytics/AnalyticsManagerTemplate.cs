namespace Quenlith;

/// <summary>The levels whose wins count as milestones.</summary>
static class AnalyticsManagerTemplate
{
    internal static void Fill(AnalyticsManager manager)
    {
        manager.debugEvents = true;
        manager.appsflyerLevelsToLog = [1, 5, 10, 20, 30, 50];
    }
}
