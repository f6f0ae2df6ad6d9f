using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Quenlith.Match3.Fading;

namespace Quenlith.Tutorial;

/// <summary>The rectangles of one screen that a tutorial hands it, each in its resting size around its pivot.</summary>
public abstract class BaseRectTransformHighlighter : BaseHighliter
{
    readonly List<RectTransform> rectTransforms = [];

    public override void AddRectTransformForHighlight(RectTransform obj) => rectTransforms.Add(obj);

    public override void Clear()
    {
        base.Clear();
        rectTransforms.Clear();
    }

    public override IEnumerable<Vector3[]> GetGetPolygons()
    {
        if (GetCanvas() is not { } canvas)
            return [];

        var scale = canvas.Transform.LocalScale.AsVector2();
        return rectTransforms.Select(rect => SquareOutline.CornersOf(Rect.Around(rect.Transform.Position.AsVector2(), rect.Size * scale)));
    }

    /// <summary>The canvas of its screen; null while that isn't loaded.</summary>
    protected abstract Canvas? GetCanvas();
}
