namespace Quenlith.Services;

/// <summary>The platform's own question what the player thinks of the game; a desktop doesn't ask.</summary>
public static class QzRatePopupManager
{
    public static bool IsAvalaiblePopUp => false;

    public static void ShowPopUp() { }
}
