using Engine.Drawing;

namespace Quenlith.Services;

/// <summary>Hands things to other applications. A desktop has no place for that, and nothing happens.</summary>
public static class QzSystemSharingManager
{
    public static void Share(string text, string imagePath, string url) { }

    public static void Share(string text, Texture imageTexture, string url) { }

    public static void Share(string text, byte[] imageBytes, int widthImage, int heightImage, string url) { }
}
