using Engine.Interface;

namespace Engine.Drawing;

/// <summary>
/// Something drawn inside a canvas, over the rectangle of its object. A canvas draws its graphics in the order of the
/// hierarchy, whatever their z.
/// </summary>
[Requires(typeof(RectTransform))]
public abstract class Graphic : Visual
{
    /// <summary>The nearest enclosing group, set by its canvas.</summary>
    internal CanvasGroup? group;

    /// <summary>Multiplies the colour while a control shows its state.</summary>
    internal Color tint = Color.White;

    RectTransform? rectTransform;

    /// <summary>Whether it is a hit-test target and blocks touches, also where it is transparent.</summary>
    public bool catchesTouches = true;

    public RectTransform RectTransform => rectTransform ??= Get<RectTransform>();

    /// <summary>The canvas that draws it: the nearest on itself and its parents.</summary>
    public Canvas? Canvas => Owner.FindInParents<Canvas>();

    /// <summary>The colour multiplier from its control's state and its canvas groups.</summary>
    internal Color Shade => tint with { a = tint.a * (group?.EffectiveAlpha ?? 1) };

    /// <summary>Whether it catches touches and no enclosing group lets them through.</summary>
    public bool IsTouchable => catchesTouches && (group?.EffectiveBlocksTouches ?? true);

    private protected override void OnSwitched()
    {
        Canvases.Change();
        if (isOn)
            RectTransform.SizeChanged += Rebuild;
        else
            RectTransform.SizeChanged -= Rebuild;
        Rebuild();
    }
}
