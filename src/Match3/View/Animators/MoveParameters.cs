using Engine.Animation;

namespace Modules.Match3;

/// <summary>The easing and the seconds of a flight.</summary>
public readonly record struct MoveParameters(AnimationCurve? MoveCurve, float MoveDuration);
