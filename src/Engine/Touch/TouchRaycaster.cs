using Engine.Drawing;

namespace Engine.Touch;

/// <summary>
/// Makes a nested canvas with its own sorting order receive touches, which otherwise pass through it. Root canvases don't need one.
/// </summary>
[Single]
[Requires(typeof(Canvas))]
public sealed class TouchRaycaster : Component;
