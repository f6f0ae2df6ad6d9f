using System.Numerics;
using Engine.Interface;
using Engine.Text;

namespace Modules.Story;

/// <summary>Anchors a rectangle to one point of its parent, in fractions from the lower left.</summary>
public static class RectTransformExtension
{
    public static void SetTopLeftAnchor(this RectTransform rect) => rect.SetCustomAnchor(0, 1);

    public static void SetTopCenterAnchor(this RectTransform rect) => rect.SetCustomAnchor(0.5f, 1);

    public static void SetTopRightAnchor(this RectTransform rect) => rect.SetCustomAnchor(1, 1);

    public static void SetMiddleLeftAnchor(this RectTransform rect) => rect.SetCustomAnchor(0, 0.5f);

    public static void SetMiddleCenterAnchor(this RectTransform rect) => rect.SetCustomAnchor(0.5f, 0.5f);

    public static void SetMiddleRightAnchor(this RectTransform rect) => rect.SetCustomAnchor(1, 0.5f);

    public static void SetBottomLeftAnchor(this RectTransform rect) => rect.SetCustomAnchor(0, 0);

    public static void SetBottomCenterAnchor(this RectTransform rect) => rect.SetCustomAnchor(0.5f, 0);

    public static void SetBottomRightAnchor(this RectTransform rect) => rect.SetCustomAnchor(1, 0);

    public static void SetCustomAnchor(this RectTransform rect, float x, float y)
    {
        rect.AnchorMin = new Vector2(x, y);
        rect.AnchorMax = new Vector2(x, y);
    }

    /// <summary>Makes a label as wide as its text within limits, and then as high as that needs.</summary>
    internal static Vector2 FitToText(this Label label, float minWidth, float maxWidth, float minHeight = 0)
    {
        var width = Math.Clamp(MathF.Ceiling(label.PreferredWidth), minWidth, maxWidth);
        return label.RectTransform.Size = new Vector2(width, Math.Max(minHeight, label.PreferredHeightAt(width)));
    }
}
