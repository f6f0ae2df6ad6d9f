using Engine;

namespace Modules.Story;

/// <summary>A live object of a story's scene, of any kind.</summary>
public interface ISceneObject : IBaseObject
{
    /// <summary>Mirrored.</summary>
    bool IsLeftOriented { get; set; }

    float LocalZPosition
    {
        get => Transform.LocalPosition.Z;
        set => Transform.LocalPosition = Transform.LocalPosition with { Z = value };
    }

    bool IsBackgroundObject { get; set; }

    /// <summary>Seconds that the motion of its current record lasts.</summary>
    float MotionTime { get; }

    SceneObjectData GetSceneData();

    StateObjectData GetStateData();

    void IBaseObject.UpdatePosition() => GetStateData().position = Transform.LocalPosition;

    void IBaseObject.UpdateScale() => GetStateData().scale = Transform.LocalScale;

    void IBaseObject.UpdateRotation() => GetStateData().rotation = Transform.LocalAngle;

    void IBaseObject.UpdateOrientation() => GetStateData().leftOriented = IsLeftOriented;
}
