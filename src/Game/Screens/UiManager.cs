using System.Numerics;
using Engine.Drawing;
using Engine.Touch;
using Modules.Singletons;
using Modules.Story;

namespace Quenlith;

/// <summary>
/// Opens and closes screens and popups, each of which is a scene of its own, covers the screen in between, closes the input
/// while something moves, and hears the back key.
/// </summary>
public partial class UiManager : SingletonComponent<UiManager>, IInitializable, IUpdatable
{
    public Camera uiCamera = null!;
    public InterfaceSwitch eventSystem = null!;
    public UiTransition fadeTransition = null!;
    public UiTransition loadingTransition = null!;
    public GestureSwitch touchManager = null!;

    readonly List<BaseScreen> activeScreens = [];
    readonly List<BasePopup> activePopups = [];

    /// <summary>All that is open, in the order of opening. The back key closes the last.</summary>
    readonly List<UiControl> scenesSequence = [];

    /// <summary>The last one is on top.</summary>
    public IReadOnlyList<BaseScreen> ActiveScreens => activeScreens;

    /// <summary>The last one is on top.</summary>
    public IReadOnlyList<BasePopup> ActivePopups => activePopups;

    /// <summary>A popup is open, or has been asked for.</summary>
    public bool IsAnyPopupOpen => activePopups.Count > 0 || awaitedPopups.Count > 0;

    public Camera UiCamera => uiCamera;

    /// <summary>A transition hides what is open, or is about to.</summary>
    public bool IsCovered => fadeTransition.IsShow || loadingTransition.IsShow;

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
            var info = CreateSceneInfo(screenSceneName, SceneType.Screen, screenSettings, uiControlCallbacksInfo, immediately);
            HideScenesImmediately(activePopups);
            if (sceneShowType == SceneShowType.Single)
                HideScenesImmediately(activeScreens);
            Load(info);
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

            unloadedSceneInfos.Add(new UnloadedSceneInfo(screenSceneName, unloadedCallback, screen.Owner.Scene));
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
}
