using Engine;
using Engine.Drawing;
using Engine.Touch;

namespace Quenlith.Match3.Fading;

/// <summary>An object that is lifted above the overlay, with the components that were added to it for that.</summary>
sealed record SceneObjectInfo(SceneObject sceneObject, Canvas canvas, TouchRaycaster? graphicRaycaster)
{
    internal void Lower()
    {
        graphicRaycaster.Destroy();
        canvas.Destroy();
    }
}
