namespace Modules.Story;

/// <summary>Declares a picture of a scene; its name is that of the picture.</summary>
public class SceneSpriteObjectData : SceneObjectData
{
    public SceneSpriteObjectData() { }

    public SceneSpriteObjectData(SceneSpriteObjectData other) : base(other) { }

    public override bool Equals(SceneObjectData? other) =>
        other is SceneSpriteObjectData && base.Equals(other);
}
