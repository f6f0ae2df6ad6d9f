using Engine;
using Engine.Bundles;
using Engine.Debugging;
using Modules.Logging;

namespace Quenlith.Downloading;

/// <summary>The debug buttons of the bundle downloads.</summary>
public sealed class AssetBundlePanel
{
    /// <summary>The bundle that the publisher puts on the server to try things with.</summary>
    public const string SampleBundle = "capsule";

    const float Left = 850;
    const float Top = 260;
    const float Width = 220;
    const float Height = 100;
    const float RowHeight = 50;
    const int Columns = 2;

    int selected;

    public void Show(AssetBundleDownloaderManager manager)
    {
        var name = ChooseBundle();
        var row = 0;
        bool Button(string text) => DebugPanel.Button(Rect.FromSize(Left, Top + row++ * Height, Width, Height), text);

        if (Button("AB Load"))
            manager.LoadAssetBundle(SampleBundle, Report);
        if (Button("AB Instantiate") && name is not null)
            AssetBundleDownloaderManager.GetAsset<SceneObject>(name, name[(name.LastIndexOf('/') + 1)..])?.Instantiate();
        if (Button("AB Unload") && name is not null)
            AssetBundleDownloaderManager.Unload(name, unloadAllLoadedObjects: false);
        if (Button("AB Clear Cache"))
            BundleCache.Clear();
    }

    /// <summary>Lists the loaded bundles; null if there is none.</summary>
    string? ChooseBundle()
    {
        DebugPanel.Label(Rect.FromSize(Left - 2 * Width, Top, 2 * Width, RowHeight), "AB Loaded:");
        var names = AssetBundle.Loaded.Select(bundle => bundle.Name).ToList();
        if (names.Count == 0)
            return null;

        var place = Rect.FromSize(Left - 2 * Width, Top + RowHeight, 2 * Width, RowHeight * ((names.Count + Columns - 1) / Columns));
        selected = DebugPanel.Grid(place, Math.Min(selected, names.Count - 1), names, Columns);
        return names[selected];
    }

    static void Report(bool success, AssetBundle? bundle)
    {
        if (success)
            CustomDebug.Log("Download complete: " + bundle!.Name);
        else
            CustomDebug.LogError("Download failed: " + SampleBundle);
    }
}
