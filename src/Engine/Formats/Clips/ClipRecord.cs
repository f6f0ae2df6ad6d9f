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
