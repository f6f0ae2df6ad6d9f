namespace Quenlith.Services;

/// <summary>The platform's rating dialog. The desktop has none. Not used by the game.</summary>
public static class QzRatePopupManager
{
    public static bool IsAvalaiblePopUp => false;

    public static void ShowPopUp() { }
}
