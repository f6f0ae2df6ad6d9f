using Engine;
using Engine.Platform;
using Modules.Assets;
using Modules.Match3;

namespace Quenlith;

/// <summary>The way into the game, for a window as for tools and tests.</summary>
public static class Game
{
    static readonly (string Name, Action Build)[] scenes =
    [
        (ScenesNames.MainScene, MainScene.Build),
        (ScenesNames.LoaderScene, LoaderScene.Build),
        (ScenesNames.UiScreens.MenuScreeScene, MenuScreenScene.Build),
        (ScenesNames.UiPopups.QuitGamePopupScene, QuitGamePopupScene.Build),
        (ScenesNames.UiPopups.SettingsPopupScene, SettingsPopupScene.Build),
        (ScenesNames.UiPopups.AboutPopupScene, AboutPopupScene.Build),
        (ScenesNames.UiPopups.ErrorNoNetworkPopup, ErrorNoNetworkPopupScene.Build),
        (ScenesNames.UiPopups.NotificationPopupScene, NotificationPopupScene.Build),
    ];

    /// <summary>Makes everything known that the game is built of, and opens the first scene.</summary>
    public static void Start()
    {
        PackedContent.Open(Application.ContentFolder);
        GUIDMapper.RuntimeInitialize();
        foreach (var (name, build) in scenes)
            Scenes.Register(name, build);
        foreach (var manager in Managers.First.Concat(Managers.Second))
            Resources.Register(manager.Path, manager.Build);
        SettingsAssets.Register();
        Match3Assets.Register();
        GameLoop.Start(ScenesNames.MainScene);
    }
}
