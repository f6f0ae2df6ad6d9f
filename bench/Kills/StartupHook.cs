using Bench.Kills;

/// <summary>Brings the player into the real program. The runtime finds this class by its name, and calls it before the program's Main.</summary>
static class StartupHook
{
    public static void Initialize() => ResidentPlayer.Join();
}
