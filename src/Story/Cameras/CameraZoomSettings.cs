using Engine.Animation;

namespace Modules.Story;

/// <summary>The duration, target value and curves of a camera zoom. Not used by the game.</summary>
public class CameraZoomSettings
{
    public float duration;
    public float zoomValue;
    public AnimationCurve? moveCurve;
    public AnimationCurve? zoomCurve;
}
