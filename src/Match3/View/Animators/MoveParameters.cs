using Engine.Animation;

namespace Modules.Match3;

/// <summary>The easing and duration of a flight.</summary>
public readonly record struct MoveParameters(AnimationCurve? MoveCurve, float MoveDuration);
