namespace Engine.Animation;

/// <summary>A component that the engine advances once a frame, after all hooks and tweens.</summary>
interface IAnimated
{
    AnimationStage Stage { get; }

    void Animate(float deltaTime);
}
