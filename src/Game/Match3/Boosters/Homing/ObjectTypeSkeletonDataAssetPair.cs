using Engine.Animation;

namespace Quenlith.Match3;

/// <summary>The skeleton that shows one kind of homing rocket.</summary>
public readonly record struct ObjectTypeSkeletonDataAssetPair(TargetObjectType type, SkeletonData? asset);
