using Engine;
using Engine.Drawing;

namespace Quenlith.Tutorial;

/// <summary>Draws a tutorial's parts above all screens, popups and the spotlight.</summary>
static class Lifting
{
    /// <summary>Gives the object a canvas of its own, which takes it out of its parent's order.</summary>
    internal static Canvas AddLiftingCanvas(this SceneObject lifted, int order)
    {
        var canvas = lifted.Add<Canvas>();
        canvas.HasOwnOrder = true;
        canvas.SortingLayerName = ScreenOrder.Layer;
        canvas.SortingOrder = order;
        return canvas;
    }
}
