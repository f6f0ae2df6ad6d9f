using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Touch;
using Modules.Logging;
using Modules.SceneObjects;
using Modules.Singletons;
using Modules.Story;

namespace Quenlith;

/// <summary>
/// Opens and closes screens and popups, each of which is a scene of its own, covers the screen in between, closes the input
/// while something moves, and hears the back key.
/// </summary>
public partial class UiManager : SingletonComponent<UiManager>, IInitializable, IUpdatable
{
    const int PopupsStartSortingOrder = 50;
    const string PopupsLayer = "UI";
    const string ScreensLayer = "Default";

    public Camera uiCamera = null!;
    public InterfaceSwitch eventSystem = null!;
    public UiTransition fadeTransition = null!;
    public UiTransition loadingTransition = null!;
    public GestureSwitch touchManager = null!;

    readonly List<BaseScreen> activeScreens = [];
    readonly List<BasePopup> activePopups = [];
    readonly List<UiSceneInfo> loadingSceneInfos = [];
    readonly List<UnloadedSceneInfo> unloadedSceneInfos = [];

    /// <summary>Popups that were asked for and have neither been seen nor closed yet.</summary>
    readonly HashSet<UiSceneInfo> awaitedPopups = [];

    /// <summary>All that is open, in the order of opening. The back key closes the last.</summary>
    readonly List<UiControl> scenesSequence = [];

    internal enum SceneType
    {
        Screen = 0,
        Popup = 1,
    }

    /// <summary>The last one is on top.</summary>
    public IReadOnlyList<BaseScreen> ActiveScreens => activeScreens;

    /// <summary>The last one is on top.</summary>
    public IReadOnlyList<BasePopup> ActivePopups => activePopups;

    public Camera UiCamera => uiCamera;

    public bool IsFadeActive => fadeTransition.InProgress;

    public static Vector3 ScreenToWorldPoint(Vector3 point) => Instance.uiCamera.ScreenToWorld(point);

    public static Vector3 WorldToScreenPoint(Vector3 point) => Instance.uiCamera.WorldToScreen(point);

    /// <summary>Nothing is left to do: the engine reports one finger only, as the interface expects.</summary>
    public void Initialize() { }

    public void CustomUpdate(float deltaTime)
    {
        if (Keys.WentDown(Key.Escape))
            ClickEscapeButton();
    }

    /// <summary>
    /// Opens a screen when the transition has covered the old ones. The cover stays until whoever asked hides it.
    /// </summary>
    public void ShowScreen(string screenSceneName, SceneShowType sceneShowType = SceneShowType.Single, object? screenSettings = null,
        UiControlCallbacksInfo uiControlCallbacksInfo = default, bool immediately = false,
        UiTransitionType transitionType = UiTransitionType.None)
    {
        if (IsLoading(screenSceneName))
            return;

        Cover(transitionType, () =>
        {
            HideScenesImmediately(activePopups);
            if (sceneShowType == SceneShowType.Single)
                HideScenesImmediately(activeScreens);
            Load(CreateSceneInfo(screenSceneName, SceneType.Screen, screenSettings, uiControlCallbacksInfo, immediately));
        });
    }

    /// <summary>Hides a screen behind the transition and calls back when its scene has gone, or at once if it isn't shown.</summary>
    public void HideScreen(string screenSceneName, Action? unloadedCallback = null, UiTransitionType transitionType = UiTransitionType.None) =>
        Cover(transitionType, () =>
        {
            HideScenesImmediately(activePopups);
            if (activeScreens.Find(screen => screen.Owner.Scene.Name == screenSceneName) is not { } screen)
            {
                unloadedCallback?.Invoke();
                return;
            }

            unloadedSceneInfos.Add(new UnloadedSceneInfo(screenSceneName, unloadedCallback));
            screen.Hide();
        });

    /// <summary>Opens a popup on top of all that is open. The interface waits until it has been seen.</summary>
    public void ShowPopup(string popupSceneName, SceneShowType sceneShowType = SceneShowType.Additive, object? popupSettings = null,
        UiControlCallbacksInfo uiControlCallbacksInfo = default, bool immediately = false)
    {
        if (IsLoading(popupSceneName))
            return;

        var info = CreateSceneInfo(popupSceneName, SceneType.Popup, popupSettings, uiControlCallbacksInfo, immediately);
        info.uiControlCallbacksInfo.afterShowCallback += _ => StopAwaiting(info);
        info.uiControlCallbacksInfo.afterHideCallback += _ => StopAwaiting(info);
        awaitedPopups.Add(info);
        SetInput(false, this, InputType.EngineInput);

        if (sceneShowType == SceneShowType.Single)
            HideScenesImmediately(activePopups);
        Load(info);
    }

    /// <summary>Hides the first open popup of a kind and calls back without waiting for it.</summary>
    public void HidePopup(UiPopupType popupType, Action? callback = null)
    {
        GetPopupByType(popupType)?.Hide();
        callback?.Invoke();
    }

    public BasePopup? GetPopupByType(UiPopupType popupType) => activePopups.Find(popup => popup.PopupType == popupType);

    public void HideAllScene()
    {
        HideScenesImmediately(activePopups);
        HideScenesImmediately(activeScreens);
    }

    /// <summary>Covers the screen; without a kind nothing happens, and nobody is called.</summary>
    public void ShowTransition(UiTransitionType transitionType, TransitionSettings? settings = null, Action? callback = null) =>
        Find(transitionType)?.Show(settings, callback);

    public void HideTransition(UiTransitionType transitionType, TransitionSettings? settings = null, Action? callback = null) =>
        Find(transitionType)?.Hide(settings, callback);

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

    UiTransition? Find(UiTransitionType transitionType) => transitionType switch
    {
        UiTransitionType.FadeBlack => fadeTransition,
        UiTransitionType.Loading => loadingTransition,
        _ => null,
    };

    void Cover(UiTransitionType transitionType, Action then)
    {
        if (Find(transitionType) is { } cover)
            cover.Show(null, then);
        else
            then();
    }

    bool IsLoading(string sceneName) => loadingSceneInfos.Exists(info => info.sceneName == sceneName);

    UiSceneInfo CreateSceneInfo(string name, SceneType type, object? settings, UiControlCallbacksInfo callbacks, bool immediately)
    {
        callbacks.beforeHideCallback += control => SetInput(false, control, InputType.EngineInput);
        callbacks.afterHideCallback += control =>
        {
            if (control is BasePopup popup ? activePopups.Remove(popup) : activeScreens.Remove((BaseScreen)control))
                Scenes.Unload(control.Owner.Scene);
            scenesSequence.Remove(control);
            SetInput(true, control, InputType.EngineInput);
        };
        return new UiSceneInfo
        {
            sceneName = name,
            sceneType = type,
            sceneSettings = settings,
            uiControlCallbacksInfo = callbacks,
            immediately = immediately,
        };
    }

    void Load(UiSceneInfo info)
    {
        loadingSceneInfos.Add(info);
        var load = Scenes.Load(info.sceneName);
        load.WhenDone += () =>
        {
            if (loadingSceneInfos.Remove(info))
                GiveUp(info, load.Scene);
        };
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
        control.Show(info.immediately, 0);
        scenesSequence.Add(control);
    }

    /// <summary>A scene that can't be shown leaves nothing behind, least of all a closed interface.</summary>
    void GiveUp(UiSceneInfo info, Scene? scene)
    {
        CustomDebug.LogError($"Scene '{info.sceneName}' can't be shown as a {info.sceneType}.");
        if (scene is not null)
        {
            activeScreens.RemoveAll(screen => screen.Owner.Scene == scene);
            Scenes.Unload(scene);
        }

        StopAwaiting(info);
    }

    void OnSceneUnloaded(Scene scene)
    {
        if (unloadedSceneInfos.Find(info => info.sceneName == scene.Name) is not { } info)
            return;

        unloadedSceneInfos.Remove(info);
        info.unloadedCallback?.Invoke();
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
