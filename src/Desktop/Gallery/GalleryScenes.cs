using Engine;

namespace Desktop.Gallery;

/// <summary>Small scenes, one a subject, to look at while working on it, and a browser that leads to them all.</summary>
public static class GalleryScenes
{
    public const string Browser = "Gallery";

    internal static readonly Subject[] all =
    [
        new("Full board", "Boosters/colorBall", BoardScene.Build),
        new("Pictures", "Covers/velvetPromise", PicturesScene.Build),
        new("Skeletons", "Interface/iconHanger", SkeletonsScene.Build),
        new("Sounds", "Interface/iconSoundOn", SoundsScene.Build),
        new("Buttons and lists", "Interface/toggleOn", ControlsScene.Build),
        new("Text", "Interface/iconTextSize", TextScene.Build),
        new("Particles", "Boosters/doubleBomb", ParticlesScene.Build),
        new("Tweens", "Pieces/star", TweensScene.Build),
        new("Figures", "Skeletons/mouse/head", FiguresScene.Build),
        new("Effects", "Boosters/lamp", EffectsScene.Build),
        new("Transitions", "Interface/iconSkip", TransitionsScene.Build),
        new("Glass", "Interface/gem", GlassScene.Build),
        new("Tiles", "Board/cellLight", TilesScene.Build),
        new("Sorting", "Pieces/heart", SortingScene.Build),
        new("Slicing", "Interface/buttonRaspberry", SlicingScene.Build),
        new("Clipping", "Board/cellFrame", ClippingScene.Build),
        new("Cameras", "Backgrounds/menu", CamerasScene.Build),
        new("Debug panel", "Interface/iconSettings", DebugPanelScene.Build),
    ];

    public static IEnumerable<string> Names => all.Select(subject => subject.Name).Prepend(Browser);

    public static void Register()
    {
        Scenes.Register(Browser, BrowserScene.Build);
        foreach (var subject in all)
            Scenes.Register(subject.Name, subject.Build, isHome: true);
    }
}
