using System.Numerics;
using Engine;
using Engine.Interface;
using Modules.Polygons;
using Modules.Singletons;

namespace Quenlith.Match3.Fading;

/// <summary>
/// The spotlight: darkens the screen except for some holes, and can block touches outside them. To show one, fade out immediately, cut
/// holes, lift objects and fade in. It draws on the screen that was last passed to <see cref="InitFadeManager"/>; without one it only
/// calls back.
/// </summary>
public sealed class FadeManager : SingletonComponent<FadeManager>
{
    Fader? fader;
    FadeTouchCatcher? fadeTouchManager;

    /// <summary>Raised when the dark area was pressed while touches are caught.</summary>
    public event Action? OnFadeClicked;

    public SmoothPolygonConjugateMesh? SmoothPolygonMesh => fader?.SmoothPolygonMesh;

    /// <summary>From the start of a fade-in to the end of the fade-out.</summary>
    public bool IsShown => fader is { IsShown: true };

    public void InitFadeManager(FadeManagerSettings fadeManagerSettings)
    {
        DropOverlay();
        fadeTouchManager = new FadeTouchCatcher(fadeManagerSettings.smoothPolygonMesh.Get<RectTransform>());
        fadeTouchManager.OnTouched += () => OnFadeClicked?.Invoke();
        fader = new Fader(fadeManagerSettings);
        fader.Launch();
    }

    public void FadeIn(Action? callback = null, FadeColorSettings? settings = null, bool isNeedCatchTouches = true)
    {
        if (isNeedCatchTouches)
            fadeTouchManager?.StartCatch();
        if (fader is null)
            callback?.Invoke();
        else
            fader.FadeIn(callback, settings);
    }

    /// <summary>Touches pass again at once; the holes close at the end.</summary>
    public void FadeOut(bool isRemoveAllObjectsImmune, bool isImmediately, Action? callback = null, FadeColorSettings? settings = null)
    {
        fadeTouchManager?.StopCatch();
        if (fader is null)
            callback?.Invoke();
        else
            fader.FadeOut(isRemoveAllObjectsImmune, isImmediately, callback, settings);
    }

    /// <summary>Cuts one visible hole around a connected group of squares, and lets touches through on other squares.</summary>
    /// <param name="isNeedTranslatePosition">The positions of both lists are in the board's world.</param>
    public void CutHoles(IEnumerable<Vector3>? positionsVisibleHols, IEnumerable<Vector3>? positionsTouchibleHols, float halfSize,
        FadePolygonSettings? fadePolygonSettings = null, bool isNeedTranslatePosition = false, bool isNeedToResetGeometry = false)
    {
        if (positionsTouchibleHols is { } touchable)
            fadeTouchManager?.AddHoles(isNeedTranslatePosition ? touchable.Select(BoardSpace.ToInterface) : touchable, halfSize);
        if (positionsVisibleHols?.Select(position => new PolygonPartInitialInfo(Vector2Int.Zero, position)) is { } visible)
            CutHoleByPerimetr(visible, halfSize, fadePolygonSettings, isNeedTranslatePosition, isNeedToResetGeometry);
    }

    /// <summary>Cuts one visible hole, which lets no caught touch through.</summary>
    public void CutHoleByPerimetr(IEnumerable<PolygonPartInitialInfo> positions, float halfSize,
        FadePolygonSettings? fadePolygonSettings = null, bool isNeedTranslatePosition = false, bool isNeedToResetGeometry = false) =>
        fader?.CutHole(positions, halfSize, fadePolygonSettings, isNeedTranslatePosition, isNeedToResetGeometry);

    /// <param name="polygon">Clockwise from the lower left; a rectangle if touches are to pass.</param>
    public void CutHole(IReadOnlyList<Vector3> polygon, FadePolygonSettings? fadePolygonSettings = null, bool isHoleTransparentForTouches = false)
    {
        if (isHoleTransparentForTouches)
            fadeTouchManager?.AddHole(polygon);
        fader?.CutHole(polygon, fadePolygonSettings);
    }

    public void SetObjectFadeImmune(SceneObject? obj, bool isNeedGraphicRaycaster) => fader?.SetObjectFadeImmune(obj, isNeedGraphicRaycaster);

    public void SetObjectsFadeImmune(IEnumerable<SceneObject?>? objects, bool isNeedGraphicRaycaster)
    {
        foreach (var obj in objects ?? [])
            SetObjectFadeImmune(obj, isNeedGraphicRaycaster);
    }

    public void RemoveObjectsFadeImmune(IEnumerable<SceneObject?>? objects)
    {
        foreach (var obj in objects ?? [])
            fader?.RemoveObjectFadeImmune(obj);
    }

    public void UpdateFadeColorSettings(FadeColorSettings settings) => fader?.UpdateFadeColorSettings(settings);

    public void CompleteDynamic() => fader?.CompleteDynamic();

    public void ResetGeometry() => fader?.ResetGeometry();

    protected override void OnDestroyed()
    {
        DropOverlay();
        base.OnDestroyed();
    }

    void DropOverlay()
    {
        fadeTouchManager?.StopCatch();
        fader?.Shutdown();
    }
}
