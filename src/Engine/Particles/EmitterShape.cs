namespace Engine.Particles;

/// <summary>The area in which particles are emitted.</summary>
public enum EmitterShape
{
    /// <summary>At the object.</summary>
    Point,

    /// <summary>Anywhere in a circle, or an ellipse, flying away from its centre.</summary>
    Circle,

    /// <summary>Anywhere in a box.</summary>
    Box,
}
