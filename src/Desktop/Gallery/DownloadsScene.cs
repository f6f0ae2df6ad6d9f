/*
 * Shows the state of the shared download managers without starting a download itself. OnFrame
 * copies the level manager's address, status and progress into the panel, and OnDebugPanel hands
 * both managers to their debug panels. Counting the cache reads the disk, so a routine does it at
 * intervals and leaves its result in cached for the next frame.
 */
using Engine;
using Engine.Interface;
using Engine.Text;
using Quenlith.Downloading;
using Quenlith.Downloading.LevelManifest;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>The download services with their debug panels, and what the cache holds.</summary>
sealed class DownloadsScene : Component
{
    const string NoServer = "No content server is set.\n./stage publish builds one's files,\nand ./play --server ADDRESS names it.";

    readonly AssetBundlePanel bundlePanel = new();
    Label report = null!;
    Slider progress = null!;
    /// <summary>
    /// Written by the routine and read by OnFrame; empty until the first count.
    /// </summary>
    string cached = "";

    [GallerySubject("Downloads", "Interface/arrowRight")]
    internal static void Build() => new SceneObject("Downloads").Add<DownloadsScene>();

    protected override void OnCreated()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera());
        var panel = canvas.AddRaised("Interface/panel", 960, 440).At(0, -520);
        report = GalleryKit.AddText(panel, "", TextSize.Body).Sized(880, 260).At(0, 50);
        progress = GalleryKit.AddSlider(panel, 0, -140, 760);
        // The slider serves as a progress bar, so touches must not move it.
        progress.IsInteractable = false;
        StartRoutine(CountCachedLevels());
    }

    protected override void OnFrame(float deltaTime)
    {
        var levels = LevelDownloadManager.Instance;
        // Without an address the help text replaces the whole report, including the count.
        report.Text = levels.Match3Url is { } url ? $"{url}\n{levels.Status}\n{cached}" : NoServer;
        progress.Value = levels.GetDownloadRatio();
    }

    protected override void OnDebugPanel()
    {
        LevelDownloadPanel.Show(LevelDownloadManager.Instance);
        bundlePanel.Show(AssetBundleDownloaderManager.Instance);
    }

    /// <summary>
    /// Runs as long as the scene does, about five times a second in real time, so a changed time
    /// scale does not matter. A cache folder that does not exist yet counts as 0 levels.
    /// </summary>
    IEnumerator<Wait> CountCachedLevels()
    {
        while (true)
        {
            var folders = Directory.Exists(LevelCache.LevelsPath) ? Directory.GetDirectories(LevelCache.LevelsPath) : [];
            cached = $"{folders.Sum(folder => Branch.GetLevelFilenames(folder).Length)} levels in the cache";
            yield return Wait.ForReal(0.2f);
        }
    }
}
