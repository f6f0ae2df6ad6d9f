namespace Engine.Drawing;

/// <summary>
/// The packed picture that a window shows before the game runs. The file holds nothing but the pixels of a <see cref="Picture"/>,
/// so that it needs no decoder.
/// </summary>
public static class SplashFile
{
    /// <summary>At the top of the packed folder.</summary>
    public const string Name = "splash.rgba";

    public const int Width = 720;
    public const int Height = 1280;

    /// <summary>In bytes.</summary>
    public const int Length = Width * Height * sizeof(uint);
}
