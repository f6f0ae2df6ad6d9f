namespace Modules.Splash;

/// <summary>One prepared splash image, with its size in pixels.</summary>
public readonly record struct SplashInfo(string splashName, int width, int height)
{
    /// <summary>The longer side divided by the shorter one, whatever the orientation.</summary>
    public float AspectRatio => (float)Math.Max(width, height) / Math.Min(width, height);
}
