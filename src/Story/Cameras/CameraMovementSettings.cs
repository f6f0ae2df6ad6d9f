using Engine.Animation;

namespace Modules.Story;

/// <summary>The duration and curve of a camera move.</summary>
public class CameraMovementSettings
{
    public float duration;
    public AnimationCurve? moveCurve;
}
