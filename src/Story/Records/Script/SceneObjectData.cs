namespace Modules.Story;

/// <summary>Declares one object of a scene. An object whose declaration is equal in the next scene stays on the stage.</summary>
public class SceneObjectData : NamedData, IEquatable<SceneObjectData>
{
    /// <summary>Links the object to its records in the states.</summary>
    public string guid = Guid.NewGuid().ToString();

    public bool locationObject;

    public SceneObjectData() { }

    public SceneObjectData(SceneObjectData other) : base(other)
    {
        guid = other.guid;
        locationObject = other.locationObject;
    }

    public virtual bool Equals(SceneObjectData? other) =>
        other is not null && other.name == name && other.guid == guid && other.locationObject == locationObject;
}
