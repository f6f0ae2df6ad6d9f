namespace Engine.Formats;

/// <summary>A keyframe with its tangents.</summary>
public sealed class CurveKeyRecord
{
    public float time;
    public float value;

    /// <summary>Slopes before and after the key.</summary>
    public float inTangent;
    public float outTangent;
}
