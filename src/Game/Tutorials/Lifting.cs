using Engine;
using Engine.Drawing;

namespace Quenlith.Tutorial;

/// <summary>The order in which a tutorial's parts are drawn above all screens, popups and the spotlight.</summary>
static class Lifting
{
    internal const string CanvasLayerName = "UI";

    /// <summary>The control that the player is to press.</summary>
    internal const int ControlOrder = 201;

    internal const int HintOrder = ControlOrder + 1;
    internal const int PointerOrder = ControlOrder + 2;

    /// <summary>Gives the object a canvas of its own, which takes it out of its parent's order.</summary>
    internal static Canvas AddLiftingCanvas(this SceneObject lifted, int order)
    {
        var canvas = lifted.Add<Canvas>();
        canvas.HasOwnOrder = true;
        canvas.SortingLayerName = CanvasLayerName;
        canvas.SortingOrder = order;
        return canvas;
    }
}
