using Engine.Platform;

namespace Quenlith.Services;

/// <summary>Shows web pages. Not used by the game.</summary>
public static class QzApplicationWebViewController
{
    /// <summary>Opens the page outside the game; its own title is shown there.</summary>
    public static void ShowUrlInApplication(string url, string title) => AddressOpener.Open(url);
}
