/*
 * Builds each tween from a getter and setter for one property, an end value and a duration. The
 * rectangle methods go through Of, while ScrollTo builds its own tween, whose target is the view
 * rather than a transform.
 */
using System.Numerics;
using Engine.Interface;

namespace Engine.Tweens;

/// <summary>Tweens of a rectangle's position, anchors and size, which have its transform as their target, and of scroll positions.</summary>
public static class RectTransformTweens
{
    /// <summary>
    /// The setter writes x and y together, so two such tweens running on one rectangle overwrite
    /// each other, even if they differ in one axis only.
    /// </summary>
    public static Tween<Vector2> AnchoredMoveTo(this RectTransform rect, Vector2 position, float duration) =>
        Of(rect, () => rect.AnchoredPosition, value => rect.AnchoredPosition = value, position, duration);

    /// <summary>
    /// Changes the lower anchor only; to move both, run AnchorMaxTo alongside.
    /// </summary>
    public static Tween<Vector2> AnchorMinTo(this RectTransform rect, Vector2 anchor, float duration) =>
        Of(rect, () => rect.AnchorMin, value => rect.AnchorMin = value, anchor, duration);

    public static Tween<Vector2> AnchorMaxTo(this RectTransform rect, Vector2 anchor, float duration) =>
        Of(rect, () => rect.AnchorMax, value => rect.AnchorMax = value, anchor, duration);

    public static Tween<Vector2> SizeTo(this RectTransform rect, Vector2 size, float duration) =>
        Of(rect, () => rect.Size, value => rect.Size = value, size, duration);

    /// <summary>Tweens <see cref="ScrollView.NormalizedPosition"/>.</summary>
    public static Tween<Vector2> ScrollTo(this ScrollView view, Vector2 position, float duration) =>
        new(() => view.NormalizedPosition, value => view.NormalizedPosition = value, position, duration) { Target = view };

    /// <summary>
    /// Reads nothing but the transform here; the getter is handed to the tween uncalled.
    /// </summary>
    static Tween<Vector2> Of(RectTransform rect, Func<Vector2> get, Action<Vector2> set, Vector2 end, float duration) =>
        new(get, set, end, duration) { Target = rect.Transform };
}
