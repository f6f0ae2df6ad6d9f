namespace Engine.Formats;

/// <summary>The keys of one animated property.</summary>
public sealed class ClipCurveRecord
{
    /// <summary>The path of the child object, joined by slashes; empty for the object itself.</summary>
    public string target = "";

    /// <summary>What it drives: "position.x", "rotation", "scale.y", "color.a", "active", or "Component.field".</summary>
    public string property = "";

    public List<CurveKeyRecord> keys = [];
}
