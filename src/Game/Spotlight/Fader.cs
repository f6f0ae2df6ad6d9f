using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Touch;
using Engine.Tweens;
using Modules.Polygons;

namespace Quenlith.Match3.Fading;

/// <summary>
/// Draws a dark overlay with rounded holes and fades it in and out. When its screen has gone it shows nothing, but its fades still
/// call back.
/// </summary>
public class Fader(FadeManagerSettings parts)
{
    readonly List<SceneObjectInfo> fadeImmuneObjectsInfos = [];

    FadeColorSettings colors = new()
    {
        FadeColor = parts.fadeColor,
        Transparency = parts.fadeTransparency,
        FadeIn = parts.fadeIn,
        FadeOut = parts.fadeOut,
    };

    /// <summary>The latest fade, which drives the overlay. An earlier one that still runs only calls back at its end.</summary>
    Sequence? fadeSequence;

    public SmoothPolygonConjugateMesh SmoothPolygonMesh => parts.smoothPolygonMesh;

    public Vector2 ScreenSize => parts.canvas.IsAlive() ? parts.canvas.Get<RectTransform>().Size : Vector2.Zero;

    public bool IsShown => Renderer.IsAlive() && Renderer.Owner.IsActiveInHierarchy;

    MeshGraphic Renderer => parts.fadeImageRenderer;

    /// <summary>Starts hidden, with one unit of the mesh to a unit of the world.</summary>
    public void Launch()
    {
        Renderer.Material = parts.material;
        Renderer.Transform.LocalScale = Vector3.One / parts.canvas.Transform.WorldScale;
        FadeOut(isRemoveAllObjectsImmune: false, isImmediately: true);
    }

    public void Shutdown() => FadeOut(isRemoveAllObjectsImmune: true, isImmediately: true);

    public void UpdateFadeColorSettings(FadeColorSettings settings) => colors = settings;

    public void FadeIn(Action? callback = null, FadeColorSettings? settings = null)
    {
        settings ??= colors;
        Renderer.Owner.SetActive(true);
        Renderer.Color = settings.FadeColor with { a = 0 };
        StartFade(settings.Transparency, settings.FadeIn, finish: null, callback);
    }

    /// <summary>An immediate fade-out cancels a running fade and its callback.</summary>
    public void FadeOut(bool isRemoveAllObjectsImmune, bool isImmediately, Action? callback = null, FadeColorSettings? settings = null)
    {
        if (!isImmediately)
        {
            StartFade(0, (settings ?? colors).FadeOut, () => Hide(isRemoveAllObjectsImmune), callback);
            return;
        }

        fadeSequence?.Kill();
        fadeSequence = null;
        Hide(isRemoveAllObjectsImmune);
        callback?.Invoke();
    }

    /// <summary>Completes a running fade at once, and then closes the holes.</summary>
    public void CompleteDynamic()
    {
        if (fadeSequence is null)
            return;

        fadeSequence.Kill(complete: true);
        ResetGeometry();
    }

    /// <summary>Draws an object above the overlay. One with a canvas of its own, or lifted already, stays as it is.</summary>
    public void SetObjectFadeImmune(SceneObject? obj, bool isNeedGraphicRaycaster)
    {
        if (!obj.IsAlive() || obj.Find<Canvas>() is not null)
            return;

        var canvas = obj.Add<Canvas>();
        canvas.HasOwnOrder = true;
        canvas.SortingLayerName = ScreenOrder.Layer;
        fadeImmuneObjectsInfos.Add(new SceneObjectInfo(obj, canvas, isNeedGraphicRaycaster ? obj.Add<TouchRaycaster>() : null));
    }

    public void RemoveObjectFadeImmune(SceneObject? obj)
    {
        if (fadeImmuneObjectsInfos.Find(info => info.sceneObject == obj) is not { } lifted)
            return;

        lifted.Lower();
        fadeImmuneObjectsInfos.Remove(lifted);
    }

    public void RemoveAllObjectsImmune()
    {
        fadeImmuneObjectsInfos.ForEach(info => info.Lower());
        fadeImmuneObjectsInfos.Clear();
    }

    /// <summary>Cuts one hole around a connected group of squares.</summary>
    public void CutHole(IEnumerable<PolygonPartInitialInfo> positions, float halfSize, FadePolygonSettings? fadePolygonSettings,
        bool isNeedTranslatePosition, bool isNeedToResetGeometry)
    {
        if (isNeedToResetGeometry)
            ResetGeometry();
        CutHole(CreateHolePolygon(positions, halfSize, isNeedTranslatePosition), fadePolygonSettings);
    }

    /// <param name="polygon">Clockwise, or the padding makes the hole smaller.</param>
    public void CutHole(IEnumerable<Vector3> polygon, FadePolygonSettings? fadePolygonSettings)
    {
        var look = fadePolygonSettings ?? parts.defaultFadePolygonSettings;
        var scale = SmoothPolygonMesh.Transform.LocalScale.X;
        SmoothPolygonMesh.SmoothAreaRadius = look.smoothAreaRadius / scale;
        SmoothPolygonMesh.Padding = look.padding / scale;
        DrawChanges([.. polygon]);
    }

    public static List<Vector3> CreateHolePolygon(IEnumerable<PolygonPartInitialInfo> positions, float halfSize, bool isNeedTranslatePosition) =>
        SquareOutline.Around([.. positions.Select(part =>
            new PolygonPartInfo(part.coordinates, isNeedTranslatePosition ? BoardSpace.ToInterface(part.position) : part.position, halfSize))]);

    /// <summary>Closes all holes.</summary>
    public virtual void ResetGeometry()
    {
        SmoothPolygonMesh.Clear();
        SmoothPolygonMesh.AddPolygon(SquareOutline.CornersOf(Rect.Around(Vector2.Zero, ScreenSize)));
    }

    public virtual void DrawChanges(Vector3[] polygonVertices) => SmoothPolygonMesh.AddHole(polygonVertices);

    void StartFade(float alpha, float seconds, Action? finish, Action? callback)
    {
        var from = Renderer.Alpha;
        var fade = fadeSequence = new Sequence();
        fade.Append(Tween.Run(seconds, Show)).Call(End);

        void Show(float share)
        {
            if (fadeSequence == fade)
                Renderer.Alpha = float.Lerp(from, alpha, share);
        }

        void End()
        {
            if (fadeSequence == fade)
            {
                fadeSequence = null;
                finish?.Invoke();
            }

            callback?.Invoke();
        }
    }

    void Hide(bool isRemoveAllObjectsImmune)
    {
        if (isRemoveAllObjectsImmune)
            RemoveAllObjectsImmune();
        ResetGeometry();
        Renderer.Alpha = 0;
        Renderer.Owner.SetActive(false);
    }
}
