namespace Modules.Story;

/// <summary>Poses, moves and animates an <see cref="AnimatedObject"/>.</summary>
public class AnimatedObjectController(AnimatedObject animated)
    : BaseAnimatedObjectController<StateAnimatedObjectData>(animated.Transform, animated.Animation);
