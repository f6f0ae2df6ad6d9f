using System.Numerics;
using Engine;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Where one object of the scene stands in a state, and how it gets there.</summary>
public class StateObjectData
{
    /// <summary>The guid of the object's declaration.</summary>
    public string? guid;

    /// <summary>Seconds of the move from the current pose.</summary>
    public float time;

    public Vector3 position;
    public Vector3 scale = Vector3.One;

    /// <summary>Mirrored. Figures are drawn looking left, so a mirrored one looks right.</summary>
    public bool leftOriented;

    public float rotation;

    /// <summary>Hidden; nothing else of the record applies.</summary>
    public bool removed;

    /// <summary>Plays during the move. Without one, or with "Place", the pose is set at once.</summary>
    public string? movingAnimation = "";

    public string? afterMovingAnimation;
    public Ease curveType;

    /// <summary>Turns the object to where it moves.</summary>
    public bool moveWithFlip = true;

    /// <summary>Drawn with the background, and blurred with it.</summary>
    public bool backgroundObject;

    public bool isLocked;
    [Stored] TweenSequenceInfo tweenSequenceInfo = new();

    public StateObjectData() { }

    public StateObjectData(StateObjectData other)
    {
        guid = other.guid;
        time = other.time;
        position = other.position;
        scale = other.scale;
        leftOriented = other.leftOriented;
        rotation = other.rotation;
        removed = other.removed;
        movingAnimation = other.movingAnimation;
        afterMovingAnimation = other.afterMovingAnimation;
        curveType = other.curveType;
        moveWithFlip = other.moveWithFlip;
        backgroundObject = other.backgroundObject;
        isLocked = other.isLocked;
        tweenSequenceInfo = new TweenSequenceInfo(other.tweenSequenceInfo);
    }

    /// <summary>Played instead of the plain move when it holds tweens.</summary>
    public TweenSequenceInfo TweenSequenceInfo { get => tweenSequenceInfo; set => tweenSequenceInfo = value; }

    /// <summary>Whether the record only puts the object at rest in the origin.</summary>
    public virtual bool IsDefault =>
        !removed && !leftOriented && position == Vector3.Zero && scale == Vector3.One
        && Floats.AreNearlyEqual(time, 0) && Floats.AreNearlyEqual(rotation, 0);

    /// <summary>Copies the pose and look from a record of the same kind.</summary>
    public virtual void CopyParameters(StateObjectData source)
    {
        position = source.position;
        rotation = source.rotation;
        scale = source.scale;
        leftOriented = source.leftOriented;
        backgroundObject = source.backgroundObject;
    }
}
