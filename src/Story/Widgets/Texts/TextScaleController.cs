using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Text;

namespace Modules.Story;

/// <summary>Makes a label follow the reader's text size.</summary>
public class TextScaleController : Component
{
    public Label text = null!;

    /// <summary>A background that takes the label's size.</summary>
    public Image? image;

    /// <summary>Resizes the label's width instead of its height.</summary>
    public bool usePreferredWidth;

    public bool resizeRect = true;
    public Vector2 imageExtraSize;

    float defaultTextSize;

    /// <summary>Raised when the label has taken a new size; for widgets that lay themselves out around it.</summary>
    public event Action? Applied;

    protected override void OnCreated() => defaultTextSize = text.FontSize;

    protected override void OnEnabled()
    {
        TextScaleManager.TextScaled += Apply;
        Apply();
    }

    protected override void OnDisabled() => TextScaleManager.TextScaled -= Apply;

    void Apply()
    {
        var oldSize = text.FontSize;
        text.FontSize = TextScaleManager.TextSizeScale * defaultTextSize;
        if (resizeRect)
            Resize(pick: text.FontSize > oldSize ? Math.Max : Math.Min);
        Applied?.Invoke();
    }

    void Resize(Func<float, float, float> pick)
    {
        var size = text.RectTransform.Size;
        text.RectTransform.Size = usePreferredWidth
            ? size with { X = pick(size.X + imageExtraSize.X, text.PreferredWidth + imageExtraSize.Y) }
            : size with { Y = pick(size.Y + imageExtraSize.Y, text.PreferredHeight + imageExtraSize.X) };
        image?.RectTransform.Size = text.RectTransform.Size;
    }
}
