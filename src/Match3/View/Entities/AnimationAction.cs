namespace Modules.Match3;

/// <summary>An action that waits for the end of a skeleton's animation.</summary>
public readonly record struct AnimationAction(string AnimationName, Action Action);
