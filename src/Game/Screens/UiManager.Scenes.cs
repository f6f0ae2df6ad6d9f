using Engine;
using Modules.Logging;
using Modules.SceneObjects;

namespace Quenlith;

/// <summary>From the request for a scene to its screen or popup, and to its end.</summary>
public partial class UiManager
{
    const int PopupsStartSortingOrder = 50;
    const string PopupsLayer = "UI";
    const string ScreensLayer = "Default";

    readonly List<UiSceneInfo> loadingSceneInfos = [];
    readonly List<UnloadedSceneInfo> unloadedSceneInfos = [];

    /// <summary>Popups that were asked for and have neither been seen nor closed yet.</summary>
    readonly HashSet<UiSceneInfo> awaitedPopups = [];

    internal enum SceneType
    {
        Screen = 0,
        Popup = 1,
    }

    protected override void OnEnabled()
    {
        Scenes.WhenLoaded += OnSceneLoaded;
        Scenes.WhenUnloaded += OnSceneUnloaded;
    }

    protected override void OnDisabled()
    {
        Scenes.WhenLoaded -= OnSceneLoaded;
        Scenes.WhenUnloaded -= OnSceneUnloaded;
    }

    bool IsLoading(string sceneName) => loadingSceneInfos.Exists(info => info.sceneName == sceneName);

    /// <summary>From here on the scene counts as loading: further requests for it are ignored.</summary>
    UiSceneInfo CreateSceneInfo(string name, SceneType type, object? settings, UiControlCallbacksInfo callbacks, bool immediately)
    {
        var info = new UiSceneInfo { sceneName = name, sceneType = type, sceneSettings = settings, immediately = immediately };
        callbacks.beforeHideCallback += control => SetInput(false, control, InputType.EngineInput);
        callbacks.afterHideCallback += control => Close(info, control.Owner.Scene, control);
        info.uiControlCallbacksInfo = callbacks;
        loadingSceneInfos.Add(info);
        return info;
    }

    void Load(UiSceneInfo info)
    {
        var load = Scenes.Load(info.sceneName);
        load.WhenDone += () =>
        {
            if (!info.wasShown)
                GiveUp(info, load.Scene);
        };
    }

    /// <summary>Takes a control out of all lists, lets go of its input lock and unloads its scene.</summary>
    void Close(UiSceneInfo info, Scene scene, UiControl? control)
    {
        if (!info.isClosed)
            Scenes.Unload(scene);
        info.isClosed = true;
        if (control is null)
            return;

        activePopups.RemoveAll(popup => popup == control);
        activeScreens.RemoveAll(screen => screen == control);
        scenesSequence.Remove(control);
        SetInput(true, control, InputType.EngineInput);
    }

    void OnSceneLoaded(Scene scene)
    {
        if (loadingSceneInfos.Find(info => info.sceneName == scene.Name) is not { } info)
            return;

        if (info.sceneType == SceneType.Popup)
            OpenPopup(info, scene);
        else
            OpenScreen(info, scene);
    }

    void OpenPopup(UiSceneInfo info, Scene scene)
    {
        if (scene.GetObjectInScene<BasePopup>() is not { } popup)
            return;

        popup.Initialize(info.sceneSettings, info.uiControlCallbacksInfo);
        if (!info.isClosed)
            activePopups.Add(popup);
        Open(popup, info, PopupsLayer, PopupsStartSortingOrder + activePopups.Count);
    }

    void OpenScreen(UiSceneInfo info, Scene scene)
    {
        if (scene.GetObjectInScene<BaseScreen>() is not { } screen)
            return;

        activeScreens.Add(screen);
        screen.Initialize(info.sceneSettings, info.uiControlCallbacksInfo);
        Open(screen, info, ScreensLayer, activeScreens.Count);
    }

    void Open(UiControl control, UiSceneInfo info, string sortingLayer, int sortingOrder)
    {
        loadingSceneInfos.Remove(info);
        control.SetUiCamera(uiCamera, sortingLayer, sortingOrder);
        if (!info.isClosed)
        {
            scenesSequence.Add(control);
            control.Show(info.immediately, 0);
        }

        info.wasShown = true;
    }

    /// <summary>A scene that can't be shown leaves nothing behind, least of all a closed interface.</summary>
    void GiveUp(UiSceneInfo info, Scene? scene)
    {
        CustomDebug.LogError($"Scene '{info.sceneName}' can't be shown as a {info.sceneType}.");
        loadingSceneInfos.Remove(info);
        StopAwaiting(info);
        if (scene is null)
            return;

        var control = scene.GetObjectInScene<UiControl>();
        try
        {
            control?.HideImmediately();
        }
        finally
        {
            Close(info, scene, control);
        }
    }

    void OnSceneUnloaded(Scene scene)
    {
        var awaiting = unloadedSceneInfos.FindAll(info => info.scene == scene);
        unloadedSceneInfos.RemoveAll(awaiting.Contains);
        foreach (var info in awaiting)
            Listeners.Call(info.unloadedCallback, info.sceneName, static callback => callback());
    }

    void StopAwaiting(UiSceneInfo info)
    {
        if (awaitedPopups.Remove(info) && awaitedPopups.Count == 0)
            SetInput(true, this, InputType.EngineInput);
    }

    static void HideScenesImmediately<T>(List<T> controls) where T : UiControl
    {
        for (var i = controls.Count - 1; i >= 0; i--)
            if (i < controls.Count)
                controls[i].HideImmediately();
        controls.Clear();
    }
}
