namespace Engine.Formats;

/// <summary>The number at a moment, and how it gets there and on.</summary>
public sealed class CurveKeyRecord
{
    public float time;
    public float value;

    /// <summary>Slopes before and after the key.</summary>
    public float inTangent;
    public float outTangent;
}
