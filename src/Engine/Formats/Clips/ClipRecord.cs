namespace Engine.Formats;

/// <summary>A packed animation clip: curves and events for an object and its children.</summary>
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
