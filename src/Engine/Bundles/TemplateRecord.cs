namespace Engine.Bundles;

/// <summary>A scene object and its descendants.</summary>
public sealed class TemplateRecord
{
    public string name = "";
    public float x;
    public float y;
    public float angle;
    public float scale = 1;
    public List<ComponentRecord> components = [];
    public List<TemplateRecord> children = [];
}
