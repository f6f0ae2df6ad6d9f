using Engine.Drawing;

namespace Modules.Match3;

/// <summary>The picture of the hidden toy of one size, and the curve set of its flight to the goal panel.</summary>
public sealed record UndertileSettings(Sprite Sprite, CurvePlacement FlyToUiCurve);
