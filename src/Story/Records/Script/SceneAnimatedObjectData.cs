namespace Modules.Story;

/// <summary>Declares an animated skeleton of a scene.</summary>
public class SceneAnimatedObjectData : SceneObjectData
{
    /// <summary>The name of its template.</summary>
    public string type = "Test";

    public SceneAnimatedObjectData() { }

    public SceneAnimatedObjectData(SceneAnimatedObjectData other) : base(other)
    {
        type = other.type;
        name = other.type;
    }

    public override bool Equals(SceneObjectData? other) =>
        other is SceneAnimatedObjectData animated && animated.type == type && base.Equals(other);
}
