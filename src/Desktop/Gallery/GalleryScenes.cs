using Engine;

namespace Desktop.Gallery;

/// <summary>Small scenes, one a subject, to look at while working on it.</summary>
public static class GalleryScenes
{
    static readonly (string Name, Action Build)[] all =
    [
        ("Sorting", SortingScene.Build),
        ("Slicing", SlicingScene.Build),
        ("Clipping", ClippingScene.Build),
        ("Glass", GlassScene.Build),
        ("Transitions", TransitionsScene.Build),
        ("Cameras", CamerasScene.Build),
        ("Effects", EffectsScene.Build),
        ("Debug panel", DebugPanelScene.Build),
        ("Text", TextScene.Build),
        ("Particles", ParticlesScene.Build),
        ("Buttons and lists", ControlsScene.Build),
        ("Tweens", TweensScene.Build),
        ("Figures", FiguresScene.Build),
        ("Full board", BoardScene.Build),
    ];

    public static IEnumerable<string> Names => all.Select(scene => scene.Name);

    public static void Register()
    {
        foreach (var (name, build) in all)
            Scenes.Register(name, build);
    }
}
