namespace Quenlith.Services;

/// <summary>Swipes that the platform has kept for itself; a desktop keeps none.</summary>
public static class QzSwipeHandlerManager
{
    public static void Update() { }

    public static string PopHistory() => "";
}
