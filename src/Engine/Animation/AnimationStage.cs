namespace Engine.Animation;

/// <summary>The order in which animated components are updated in a frame.</summary>
enum AnimationStage
{
    Animators,
    Skeletons,
    Particles,
}
