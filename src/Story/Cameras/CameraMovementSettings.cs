using Engine.Animation;

namespace Modules.Story;

/// <summary>The duration and curve of a camera move. Not used by the game.</summary>
public class CameraMovementSettings
{
    public float duration;
    public AnimationCurve? moveCurve;
}
