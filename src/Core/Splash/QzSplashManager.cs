using System.Numerics;
using Engine;
using Engine.Drawing;
using Modules.Assets;
using Modules.Logging;
using Modules.Textures;

namespace Modules.Splash;

/// <summary>Loads the splash image that suits the screen best from the streaming assets, and sizes it to cover the screen.</summary>
public static class QzSplashManager
{
    /// <summary>The orientation makes no difference: sides are compared as longer and shorter.</summary>
    public static SplashData GetSplashData(bool isUseLandscapeOrientation)
    {
        var best = GetBestFitSplashScreen(new Vector2(Screen.Height, Screen.Width), QzSplashSettings.Instance.SplashInfos);
        var texture = TextureManager.LoadTexture(PathOf(best), doMipMaps: false);
        var ratio = MathF.Min((float)texture.Width / Screen.Width, (float)texture.Height / Screen.Height);
        return new SplashData(texture, needRotate: false, ratio, new Vector2(texture.Width, texture.Height) / ratio);
    }

    /// <summary>Of the entries with the screen's aspect ratio the nearest in size, else the one with the nearest ratio. Sorts the list.</summary>
    public static SplashInfo GetBestFitSplashScreen(Vector2 screenSize, List<SplashInfo> infosArray)
    {
        if (infosArray.Count == 0)
            throw new ArgumentException($"There is no splash image to choose; list some in {nameof(QzSplashSettings)}.", nameof(infosArray));

        var large = MathF.Max(screenSize.X, screenSize.Y);
        var small = MathF.Min(screenSize.X, screenSize.Y);
        var screenAspect = large / small;
        infosArray.Sort((a, b) => CompareAspectRatio(screenAspect, a).CompareTo(CompareAspectRatio(screenAspect, b)));

        var best = infosArray
            .Where(info => Floats.AreNearlyEqual(info.AspectRatio, screenAspect))
            .DefaultIfEmpty(infosArray[0])
            .MinBy(info => MathF.Abs(large - Math.Max(info.width, info.height)) + MathF.Abs(small - Math.Min(info.width, info.height)));
        CustomDebug.Log($"Loaded splash: {best.splashName} : {screenSize}");
        return best;
    }

    /// <summary>The smallest or largest entry. A later one wins only if it does so in both width and height.</summary>
    public static SplashInfo GetBoundaryInfo(bool isGetMin, List<SplashInfo> infosArray) =>
        infosArray.Aggregate((held, next) => (isGetMin ? IsSmaller(next, held) : IsSmaller(held, next)) ? next : held);

    public static float CompareAspectRatio(float screenAspectRation, SplashInfo info) => MathF.Abs(screenAspectRation - info.AspectRatio);

    static bool IsSmaller(SplashInfo one, SplashInfo other) => one.width < other.width && one.height < other.height;

    static string PathOf(SplashInfo info)
    {
        var folder = PathUtils.AppendWwwFilePrefix(Path.Combine(PathUtils.GetDataRoot(), "Textures", "Loader"));
        return PathUtils.AppendPathExtension(Path.Combine(folder, $"loader_{info.width}x{info.height}"), PathUtils.PNG_EXTENSION);
    }

    /// <summary>A loaded splash image.</summary>
    /// <param name="pixelsPerMeter">Texture pixels per screen pixel.</param>
    /// <param name="newResolution">The size to draw it at, in screen pixels.</param>
    public readonly record struct SplashData(Texture texture, bool needRotate, float pixelsPerMeter, Vector2 newResolution);
}
