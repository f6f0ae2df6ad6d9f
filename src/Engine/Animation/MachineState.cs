namespace Engine.Animation;

/// <summary>A state of a <see cref="StateMachine"/>. Without a clip it ends at once.</summary>
public sealed record MachineState(string Name, AnimationClip? Clip, float Speed, StateBehaviour[] Behaviours);
