using System.Numerics;
using Engine;

namespace Quenlith;

/// <summary>Lowers its rectangle by as much as is covered at the edge of the screen.</summary>
public class SafeAreaTop : SafeArea
{
    protected override void Fit(Rect area) => rectTransform.AnchoredPosition -= Vector2.UnitY * area.Min.Y;
}
