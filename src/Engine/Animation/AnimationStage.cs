namespace Engine.Animation;

/// <summary>The order in which animated things move on in a frame.</summary>
enum AnimationStage
{
    Animators,
    Skeletons,
    Particles,
}
