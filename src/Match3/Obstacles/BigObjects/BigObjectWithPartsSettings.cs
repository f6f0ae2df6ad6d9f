using Engine;
using Engine.Animation;

namespace Modules.Match3;

/// <summary>The parts of a box: where they sit, how they are drawn and what they play.</summary>
public class BigObjectWithPartsSettings : Asset
{
    public const string AssetName = "Match3/BigObjectWithPartsSettings";

    /// <summary>How the box itself is drawn.</summary>
    public VisualType VisualType { get; init; } = VisualType.Animation;

    /// <summary>Only animated parts fly to the goal: they set off when their hit animation ends.</summary>
    public VisualType PartsVisualType { get; init; } = VisualType.Sprite;

    /// <summary>The last one is knocked off first.</summary>
    public List<BigObjectWithPartsInfo> PartsInfo { get; init; } = [];

    public bool IsRandomPartKnock { get; init; }

    /// <summary>The skeletons of which a recoloured part takes one.</summary>
    public List<SkeletonData> Animations { get; init; } = [];

    public Dictionary<AnimationType, string> AnimationsNames { get; init; } = [];

    public string SpecialSortingLayerName { get; init; } = SortingLayerNames.Objects;

    public int? SpecialSortingOrder { get; init; }
}
