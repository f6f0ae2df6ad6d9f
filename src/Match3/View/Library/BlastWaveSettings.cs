namespace Modules.Match3;

/// <summary>How a blast pushes the objects around it. All zero is no wave.</summary>
public struct BlastWaveSettings
{
    /// <summary>Its X scale curve gives the push by distance, its position curve the easing.</summary>
    public CurvePlacement curvePlacement;

    /// <summary>The camera shake that goes with the wave, if any.</summary>
    public ShakeSettings? shakeSettings;

    /// <summary>Seconds of the push.</summary>
    public float inDuration;

    /// <summary>Seconds of the return.</summary>
    public float outDuration;

    /// <summary>The reach of the wave in world units.</summary>
    public float radius;

    /// <summary>The longest push in world units.</summary>
    public float distance;
}
