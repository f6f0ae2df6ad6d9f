using Engine;

namespace Modules.Story;

/// <summary>A scene object whose present pose an authoring tool can write back into its record.</summary>
public interface IBaseObject
{
    string? Name { get; }

    Transform Transform { get; }

    SceneObject Owner { get; }

    void UpdatePosition();

    void UpdateScale();

    void UpdateRotation();

    void UpdateOrientation();
}
