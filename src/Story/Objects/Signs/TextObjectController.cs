/*
 * Writes a state's record into a label and supplies the colour, fade and text tweens that the base
 * puts into its motion. SetPose and Move both use UpdateData; Move does so before the base starts
 * the tweens, which therefore leave from the record's plain values. Outline and shadow each have a
 * switch and a remembered value, and the setters of both end by writing the style.
 */
using Engine;
using Engine.Interface;
using Engine.Text;
using Engine.Tweens;

namespace Modules.Story;

/// <summary>Poses, moves and writes a <see cref="TextObject"/>. Widths and offsets of its style are fractions of the font size.</summary>
public class TextObjectController(TextObject text) : StoryObjectController<StateTextObjectData>(text.Transform)
{
    /// <summary>
    /// The horizontal flags lie in the low six bits and the vertical ones in bits 8 to 13.
    /// </summary>
    const int HorizontalAlignments = 0x3f;
    const int VerticalAlignments = 0x3f00;

    readonly Label textRenderer = text.TextRenderer;

    /// <summary>
    /// Hold the last state of the two switches, so that a new width or colour does not bring back a
    /// hidden effect.
    /// </summary>
    bool isOutlined = true;
    bool hasShadow = true;

    public string Text { get => textRenderer.Text; set => textRenderer.Text = value; }

    public Color Color { get => textRenderer.Color; set => textRenderer.Color = value; }

    public float RectSizeX { get => Rect.Size.X; set => Rect.Size = Rect.Size with { X = value }; }

    public float RectSizeY { get => Rect.Size.Y; set => Rect.Size = Rect.Size with { Y = value }; }

    public float FontSize { get => textRenderer.FontSize; set => textRenderer.FontSize = value; }

    public float CharacterSpacing { get => textRenderer.CharacterSpacing; set => textRenderer.CharacterSpacing = value; }

    public float LineSpacing { get => textRenderer.LineSpacing; set => textRenderer.LineSpacing = value; }

    public bool OutlineEnabled
    {
        set
        {
            isOutlined = value;
            // Writes 0 to hide the outline but keeps the width: from 0.07, off gives 0 and on
            // gives 0.07 again.
            Style.Outline = value ? OutlineThickhess : 0;
        }
    }

    public Color32 OutlineColor { get => Style.OutlineColor; set => Style.OutlineColor = value; }

    /// <summary>
    /// The initializer fills the backing field without running the setter, so the template's width
    /// is taken over and the style is not written.
    /// </summary>
    public float OutlineThickhess
    {
        get;
        set
        {
            field = value;
            OutlineEnabled = isOutlined;
        }
    } = text.TextRenderer.Style!.Outline;

    public bool ShadowEnabled
    {
        set
        {
            hasShadow = value;
            // A clear colour hides the shadow, while its offset, growth and softness stay in the
            // style.
            Style.ShadowColor = value ? ShadowColor : Color.Clear;
        }
    }

    public Color ShadowColor
    {
        get;
        set
        {
            field = value;
            ShadowEnabled = hasShadow;
        }
    } = text.TextRenderer.Style!.ShadowColor;

    public float ShadowOffsetX { get => Style.ShadowOffset.X; set => Style.ShadowOffset = Style.ShadowOffset with { X = value }; }

    public float ShadowOffsetY { get => Style.ShadowOffset.Y; set => Style.ShadowOffset = Style.ShadowOffset with { Y = value }; }

    public float ShadowDilate { get => Style.ShadowGrowth; set => Style.ShadowGrowth = value; }

    public float ShadowSoftness { get => Style.ShadowSoftness; set => Style.ShadowSoftness = value; }

    /// <summary>Accepts only the sum of one horizontal and one vertical alignment.</summary>
    public int TextAlignment
    {
        get => (int)textRenderer.Alignment;
        set
        {
            // 0x102 passes with one bit in each group. 0x103 fails with two horizontal bits, and
            // 0x2 fails because the vertical part is 0, which is no power of two. The total count
            // of 2 also rejects stray bits outside both masks. A rejected value leaves the
            // alignment as it was.
            if (int.IsPow2(value & HorizontalAlignments) && int.IsPow2(value & VerticalAlignments) && int.PopCount(value) == 2)
                textRenderer.Alignment = (TextAlignment)value;
        }
    }

    RectTransform Rect => textRenderer.RectTransform;

    TextStyle Style => textRenderer.Style!;

    public override void SetPose(StateTextObjectData data)
    {
        base.SetPose(data);
        UpdateData(data);
    }

    public override void Move(StateTextObjectData data, Action? callback)
    {
        UpdateData(data);
        base.Move(data, callback);
    }

    /// <summary>Applies the record's text and its layout; outline and shadow stay the template's.</summary>
    public void UpdateData(StateTextObjectData data)
    {
        Rect.Size = data.rectSize;
        Text = data.Texts.Current;
        FontSize = data.size;
        CharacterSpacing = data.characterSpacing;
        LineSpacing = data.lineSpacing;
        Color = data.color;
        TextAlignment = data.textAlignment;
    }

    protected override Tween TryGetColorTweener(StateTextObjectData data, TweenInfo tweenInfo) =>
        textRenderer.ColorTo(data.targetColor, tweenInfo.duration);

    /// <summary>
    /// Takes only the alpha of the target colour; its red, green and blue play no part here.
    /// </summary>
    protected override Tween TryGetFadeTweener(StateTextObjectData data, TweenInfo tweenInfo) =>
        textRenderer.FadeTo(data.targetColor.a, tweenInfo.duration);

    protected override Tween TryGetTextTweener(StateTextObjectData data, TweenInfo tweenInfo) =>
        textRenderer.TypeTo(data.Texts.Current, tweenInfo.duration).Scrambled(data.scrambleMode);
}
