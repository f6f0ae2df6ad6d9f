using Engine.Drawing;

namespace Quenlith.Services;

/// <summary>Shares text and images with other applications. It does nothing on the desktop. Not used by the game.</summary>
public static class QzSystemSharingManager
{
    public static void Share(string text, string imagePath, string url) { }

    public static void Share(string text, Texture imageTexture, string url) { }

    public static void Share(string text, byte[] imageBytes, int widthImage, int heightImage, string url) { }
}
