using System.Numerics;
using Engine.Animation;
using Engine.Drawing;

namespace Modules.Match3;

/// <summary>How one knockable part of a big object looks, where it sits and how it flies off.</summary>
public struct BigObjectWithPartsInfo
{
    /// <summary>Its position in the object's view.</summary>
    public Vector3 partShift;

    public ObjectColor? objectColor;
    public Sprite? sprite;
    public SkeletonData? skeletonDataAsset;

    /// <summary>The bone of the object's skeleton that carries it.</summary>
    public string? boneName;

    public CurvePlacement flyToUiCurve;
}
