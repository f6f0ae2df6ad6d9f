namespace Modules.Story;

/// <summary>Declares a text that stands in a scene.</summary>
public class SceneTextObjectData : SceneObjectData
{
    public SceneTextObjectData() { }

    public SceneTextObjectData(SceneTextObjectData other) : base(other) { }
}
