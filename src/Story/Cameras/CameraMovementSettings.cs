using Engine.Animation;

namespace Modules.Story;

/// <summary>The pace of a camera's move.</summary>
public class CameraMovementSettings
{
    public float duration;
    public AnimationCurve? moveCurve;
}
