using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;

namespace Quenlith.Kit;

/// <summary>
/// Chainable setters for laying out the interface: "AddPicture(...).Sized(300, 200).At(0, 40)". Positions are relative to the parent's
/// centre, unless the part is anchored elsewhere.
/// </summary>
public static class RectLayout
{
    public static T At<T>(this T part, float x, float y) where T : Component
    {
        part.Rect().AnchoredPosition = new Vector2(x, y);
        return part;
    }

    public static T Sized<T>(this T part, float width, float height) where T : Component
    {
        part.Rect().Size = new Vector2(width, height);
        return part;
    }

    /// <summary>Anchors the part to a point of its parent, one of <see cref="Anchor"/> or fractions from the lower left.</summary>
    public static T Anchored<T>(this T part, Vector2 anchor) where T : Component
    {
        part.Rect().AnchorMin = anchor;
        part.Rect().AnchorMax = anchor;
        return part;
    }

    /// <summary>Sets the pivot, in fractions of the part from its lower left.</summary>
    public static T Pivoted<T>(this T part, Vector2 pivot) where T : Component
    {
        part.Rect().Pivot = pivot;
        return part;
    }

    /// <summary>Fills the parent and grows with it.</summary>
    public static T Stretched<T>(this T part, float margin = 0) where T : Component
    {
        part.Rect().Stretch(margin, margin, margin, margin);
        return part;
    }

    /// <summary>Stacks its children vertically and fits its height to them.</summary>
    public static T Stacked<T>(this T part, float spacing, Border padding = default) where T : Component
    {
        var column = part.Owner.Add<Column>();
        column.Spacing = spacing;
        column.Padding = padding;
        column.Alignment = new Vector2(0.5f, 1);
        column.FitsHeight = true;
        return part;
    }

    /// <summary>Excludes the part from its parent's layout.</summary>
    public static T IgnoringLayout<T>(this T part) where T : Component
    {
        part.Owner.GetOrAdd<LayoutItem>().IsFree = true;
        return part;
    }

    public static T Rotated<T>(this T part, float angle) where T : Component
    {
        part.Transform.LocalAngle = angle;
        return part;
    }

    /// <summary>The rectangle in the world, for one that isn't rotated.</summary>
    public static Rect WorldRect(this RectTransform rect) => new(
        rect.Transform.TransformPoint(new Vector3(rect.Min, 0)).AsVector2(),
        rect.Transform.TransformPoint(new Vector3(rect.Max, 0)).AsVector2());

    public static RectTransform Rect(this Component part) => part.Get<RectTransform>();
}
