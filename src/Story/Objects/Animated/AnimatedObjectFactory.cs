namespace Modules.Story;

/// <summary>Makes animated objects.</summary>
public class AnimatedObjectFactory : Factory<AnimatedObject>;
