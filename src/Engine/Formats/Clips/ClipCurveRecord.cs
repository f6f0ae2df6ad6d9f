namespace Engine.Formats;

/// <summary>One number over time.</summary>
public sealed class ClipCurveRecord
{
    /// <summary>Names of the children that lead to the object, joined by slashes; empty for the object itself.</summary>
    public string target = "";

    /// <summary>What it drives: "position.x", "rotation", "scale.y", "color.a", "active", or "Component.field".</summary>
    public string property = "";

    public List<CurveKeyRecord> keys = [];
}
