using Engine.Animation;

namespace Modules.Story;

/// <summary>The pace and the end of a camera's zoom.</summary>
public class CameraZoomSettings
{
    public float duration;
    public float zoomValue;
    public AnimationCurve? moveCurve;
    public AnimationCurve? zoomCurve;
}
