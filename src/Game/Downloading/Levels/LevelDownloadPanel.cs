using Engine;
using Engine.Debugging;
using Modules.Logging;
using Quenlith.Match3;

namespace Quenlith.Downloading;

/// <summary>The debug buttons of the level downloads.</summary>
public static class LevelDownloadPanel
{
    const float Left = 500;
    const float Width = 230;
    const float Height = 35;
    const float FontSize = 16;
    const int ShortIntervalSeconds = 30;

    public static void Show(LevelDownloadManager manager)
    {
        var row = 0;
        bool Button(string text) => DebugPanel.Button(Rect.FromSize(Left, row++ * Height, Width, Height), text, FontSize);

        if (Button("Download Levels regular"))
            manager.TryDownloadUpdate();
        if (Button("Download Levels Forced"))
            DownloadAfresh(manager);
        manager.useBaseDebugDelay ^= Button($"used base-dbg delay ({manager.useBaseDebugDelay})");
        manager.useLevelDebugDelay ^= Button($"used lvl-dbg delay ({manager.useLevelDebugDelay})");
        if (Button($"redownloadSeconds ({manager.redownloadSeconds})"))
            ToggleInterval(manager);
        if (Button("Simulate unpause"))
            manager.RegularLevelDownload("unpaused");
        if (Button("Simulate inet ON"))
            manager.GameManager_InternetBecomeAvailable();
    }

    static void DownloadAfresh(LevelDownloadManager manager)
    {
        if (manager.IsDownloading())
        {
            CustomDebug.LogError("Wait until downloaded current requests-stack");
            return;
        }

        LevelCache.ClearLevelsDownloads();
        manager.TryDownloadUpdate();
    }

    static void ToggleInterval(LevelDownloadManager manager)
    {
        var usual = TarvoMatch3Settings.Instance.DefaultRedownloadSeconds;
        manager.redownloadSeconds = manager.redownloadSeconds == usual ? ShortIntervalSeconds : usual;
    }
}
