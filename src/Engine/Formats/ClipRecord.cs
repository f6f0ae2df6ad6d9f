namespace Engine.Formats;

/// <summary>Values of an object and its children over time, with events on the way.</summary>
public sealed class ClipRecord
{
    /// <summary>The name to load it by: "Clips/popupShow".</summary>
    public string path = "";

    /// <summary>Seconds.</summary>
    public float duration;

    public bool loops;
    public List<ClipCurveRecord> curves = [];
    public List<ClipEventRecord> events = [];
}

/// <summary>One number over time.</summary>
public sealed class ClipCurveRecord
{
    /// <summary>Names of the children that lead to the object, joined by slashes; empty for the object itself.</summary>
    public string target = "";

    /// <summary>What it drives: "position.x", "rotation", "scale.y", "color.a", "active", or "Component.field".</summary>
    public string property = "";

    public List<CurveKeyRecord> keys = [];
}

/// <summary>The number at a moment, and how it gets there and on.</summary>
public sealed class CurveKeyRecord
{
    public float time;
    public float value;

    /// <summary>Slopes before and after the key.</summary>
    public float inTangent;
    public float outTangent;
}

/// <summary>Calls a method of the animated object's components.</summary>
public sealed class ClipEventRecord
{
    public float time;
    public string method = "";
    public string? text;
    public float number;
}
