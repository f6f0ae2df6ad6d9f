/*
 * Draws its controls anew in every debug panel call and keeps their state, the count and the
 * chosen speed, in fields. The grid's choice sets the global time scale, and the turning star and
 * the clock in the label show its effect.
 */
using Engine;
using Engine.Debugging;

namespace Desktop.Gallery;

/// <summary>Shows the immediate-mode debug panel's button, label and grid.</summary>
sealed class DebugPanelScene : Component
{
    static readonly string[] speeds = ["0", "0.5", "1", "2", "10"];

    int clicks;
    /// <summary>
    /// An index into speeds, not a factor: 2 stands for "1", normal speed.
    /// </summary>
    int speed = 2;

    [GallerySubject("Debug panel", "Interface/iconSettings")]
    internal static void Build()
    {
        GalleryKit.AddCamera();
        GalleryKit.AddSprite("Pieces/star", 0, -300).Owner.Add<Motion>();
        new SceneObject("Panel").Add<DebugPanelScene>();
    }

    protected override void OnDebugPanel()
    {
        if (DebugPanel.Button(Rect.FromSize(108, 100, 864, 115), "Count"))
            clicks++;
        DebugPanel.Label(Rect.FromSize(108, 240, 864, 60), $"{clicks} clicks, {Time.Now:0.0} seconds", 40, Color.Black);
        speed = DebugPanel.Grid(Rect.FromSize(108, 320, 864, 100), speed, speeds, speeds.Length);
        // Set at each call, so the grid's choice overrides a scale set elsewhere while this scene
        // is open.
        Time.Scale = float.Parse(speeds[speed]);
    }
}
