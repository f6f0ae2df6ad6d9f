namespace Engine.Animation;

/// <summary>A value at a time on an <see cref="AnimationCurve"/>.</summary>
public struct Keyframe(float time, float value, float inTangent = 0, float outTangent = 0)
{
    public float time = time;
    public float value = value;

    /// <summary>Slope before the key; infinite slopes hold the value of the key before.</summary>
    public float inTangent = inTangent;

    /// <summary>Slope after the key.</summary>
    public float outTangent = outTangent;

    /// <summary>Stored only: the weights and their mode don't affect evaluation.</summary>
    public float inWeight;
    public float outWeight;
    public short weightedMode;
}
