using System.Numerics;
using Engine;

namespace Quenlith;

/// <summary>Lowers its rectangle by the safe area's vertical offset. Not used by the game.</summary>
public class SafeAreaTop : SafeArea
{
    protected override void Fit(Rect area) => rectTransform.AnchoredPosition -= Vector2.UnitY * area.Min.Y;
}
