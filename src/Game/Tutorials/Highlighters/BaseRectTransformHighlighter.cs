using System.Numerics;
using Engine.Interface;
using Quenlith.Kit;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>
/// The rectangles of the interface that a tutorial hands it. They are measured in the world, so it serves every screen and popup.
/// </summary>
public sealed class BaseRectTransformHighlighter : BaseHighliter
{
    readonly List<RectTransform> rectTransforms = [];

    public override void AddRectTransformForHighlight(RectTransform obj) => rectTransforms.Add(obj);

    public override void Clear()
    {
        base.Clear();
        rectTransforms.Clear();
    }

    public override IEnumerable<Vector3[]> GetGetPolygons() => rectTransforms.Select(rect => SquareOutline.CornersOf(rect.WorldRect()));
}
