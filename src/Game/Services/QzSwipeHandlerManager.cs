namespace Quenlith.Services;

/// <summary>The platform's swipe history. The desktop keeps none. Not used by the game.</summary>
public static class QzSwipeHandlerManager
{
    public static void Update() { }

    public static string PopHistory() => "";
}
