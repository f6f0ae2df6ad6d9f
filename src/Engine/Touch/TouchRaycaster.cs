using Engine.Drawing;

namespace Engine.Touch;

/// <summary>
/// Opens a canvas that lies below another, but has an order of its own, to touches. Without it they pass through what the
/// canvas draws. Outermost canvases need none.
/// </summary>
[Single]
[Requires(typeof(Canvas))]
public sealed class TouchRaycaster : Component;
