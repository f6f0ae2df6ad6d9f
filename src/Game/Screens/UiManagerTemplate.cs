/*
 * Builds the interface objects as children of the manager's owner and stores the resulting
 * components in the manager's fields. Fill makes the camera first, because both transition
 * canvases are bound to it. AddCanvas prepares a bound and sorted canvas, which AddFade or
 * AddLoading then fills and returns as a finished transition.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Touch;
using Modules.Match3;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>Builds the <see cref="UiManager"/> with its camera and transitions, which are drawn over everything but the loader.</summary>
static class UiManagerTemplate
{
    static readonly Color darkPlum = new(0.11f, 0.04f, 0.11f);

    internal static void Fill(UiManager manager)
    {
        var root = manager.Owner;
        var camera = root.AddChild("uiCamera").Add<Camera>();
        camera.Transform.LocalPosition = new Vector3(0, 0, -1000);
        camera.order = ScreenOrder.InterfaceCamera;
        // The property is a bit mask, so the layer number becomes a single set bit: layer 3, for
        // example, would give 8.
        camera.layers = 1u << DefaultTargetCollector.InterfaceLayer;
        manager.uiCamera = camera;
        manager.eventSystem = root.AddChild("eventSystem").Add<InterfaceSwitch>();
        manager.touchManager = root.AddChild("touchManager").Add<GestureSwitch>();
        manager.fadeTransition = AddFade(AddCanvas(root, "fadeTransition", camera, ScreenOrder.FadeCover));
        manager.loadingTransition = AddLoading(AddCanvas(root, "loadingTransition", camera, ScreenOrder.LoadingCover));
    }

    static Canvas AddCanvas(SceneObject root, string name, Camera camera, int order)
    {
        var canvas = root.AddChild(name).Add<Canvas>();
        canvas.Camera = camera;
        canvas.SortingLayerName = ScreenOrder.Layer;
        canvas.SortingOrder = order;
        return canvas;
    }

    internal static FadeBlackTransition AddFade(Canvas canvas)
    {
        var cover = canvas.AddArea("cover", darkPlum).Stretched().CatchingTouches();
        cover.Material = new Material("Transition");
        // The cover starts disabled, since an enabled one would lie stretched over the screen and
        // catch touches before any fade has begun.
        cover.Enabled = false;
        return canvas.Owner.Add<FadeBlackTransition>(fade => fade.fadeImage = cover);
    }

    static LoadingTransition AddLoading(Canvas canvas)
    {
        var group = canvas.Owner.Add<CanvasGroup>();
        var label = LoadingCover.Add(canvas);
        canvas.Owner.Layer = DefaultTargetCollector.InterfaceLayer;
        var collider = canvas.Owner.Add<BoxCollider>();
        // The screen size is read once, when the canvas is built, and the collider keeps that size
        // afterwards.
        collider.size = new Vector2(Screen.Width, Screen.Height);
        return canvas.Owner.Add<LoadingTransition>(cover =>
        {
            cover.canvasGroup = group;
            cover.loadingText = label;
            cover.collider2D = collider;
            cover.outlineMaterial = Labels.Outlined;
        });
    }
}
