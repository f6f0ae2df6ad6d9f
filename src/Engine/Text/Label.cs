using System.Globalization;
using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Engine.Text;

/// <summary>
/// A text in a rectangle of the interface or of a world-space canvas, wrapped at its width. It supports the rich-text tags
/// &lt;color=#rrggbb&gt;, &lt;b&gt;, &lt;u&gt; and &lt;u color=#rrggbb&gt;, with their closing tags. Widths and distances other than
/// the font size and the margins are fractions of the font size.
/// </summary>
public sealed class Label : Graphic, IMeasured, ITypedText
{
    static readonly Static<Material> material = new(() => new Material("Text"));
    static readonly Static<TextStyle> plain = new(() => new TextStyle());

    readonly TextBlock block = new();

    [Stored] char[] characters = [];
    [Stored] int length;
    [Stored] Font? font;
    [Stored] TextStyle? style;
    [Stored] float fontSize = 40;
    [Stored] float smallestSize;
    [Stored] TextAlignment alignment = TextAlignment.Center | TextAlignment.Middle;
    [Stored] Border margins;
    [Stored] float characterSpacing;
    [Stored] float lineSpacing;
    [Stored] bool wraps = true;
    [Stored] bool hasTags = true;
    [Stored] int visibleCharacters = int.MaxValue;

    string? text;
    bool isRead;
    int drawnStyle;
    Color drawnColor;

    public Label() => Material = material.Value;

    /// <summary>The whole text, including tags.</summary>
    public string Text
    {
        get => text ??= new string(characters, 0, length);
        set
        {
            SetText(value);
            text = value;
        }
    }

    /// <summary>Null for the <see cref="Engine.Text.Font.Standard"/> one.</summary>
    public Font? Font
    {
        get => font;
        set => Reread(ref font, value);
    }

    /// <summary>Outline, shadow and weight, shared with other labels; null for plain text.</summary>
    public TextStyle? Style
    {
        get => style;
        set => Reshape(ref style, value);
    }

    /// <summary>In units.</summary>
    public float FontSize
    {
        get => fontSize;
        set => Remeasure(ref fontSize, value);
    }

    /// <summary>The minimum font size down to which a text that doesn't fit is shrunk; 0 turns auto-sizing off.</summary>
    public float SmallestSize
    {
        get => smallestSize;
        set => Reshape(ref smallestSize, value);
    }

    public TextAlignment Alignment
    {
        get => alignment;
        set => Reshape(ref alignment, value);
    }

    /// <summary>The padding inside the rectangle, in units.</summary>
    public Border Margins
    {
        get => margins;
        set => Remeasure(ref margins, value);
    }

    /// <summary>Extra spacing after each character.</summary>
    public float CharacterSpacing
    {
        get => characterSpacing;
        set => Reread(ref characterSpacing, value);
    }

    /// <summary>Extra spacing between lines.</summary>
    public float LineSpacing
    {
        get => lineSpacing;
        set => Reread(ref lineSpacing, value);
    }

    /// <summary>Whether lines wrap at the rectangle's width.</summary>
    public bool Wraps
    {
        get => wraps;
        set => Remeasure(ref wraps, value);
    }

    /// <summary>Whether rich-text tags are parsed instead of shown.</summary>
    public bool HasTags
    {
        get => hasTags;
        set => Reread(ref hasTags, value);
    }

    /// <summary>How many characters are shown, tags not counted. The layout stays that of the whole text.</summary>
    public int VisibleCharacters
    {
        get => visibleCharacters;
        set => Reshape(ref visibleCharacters, value);
    }

    /// <summary>The number of characters, excluding tags and including whitespace.</summary>
    public int CharacterCount => Read().Count;

    /// <summary>The width that it needs without wrapping.</summary>
    public float PreferredWidth => Read().WidthAt(float.PositiveInfinity) * fontSize + margins.Left + margins.Right;

    public float PreferredHeightAt(float width) =>
        Read().HeightAt(WrapWidth(width - margins.Left - margins.Right, fontSize)) * fontSize + margins.Bottom + margins.Top;

    /// <summary>The minimum width at which it needs no more lines than at the given one, so that no word is left alone on the last.</summary>
    public float BalancedWidthAt(float width)
    {
        const float Step = 10;
        var sides = margins.Left + margins.Right;
        var height = Read().HeightAt(WrapWidth(width - sides, fontSize));
        while (Fits(width - Step))
            width -= Step;
        return width;

        bool Fits(float narrower)
        {
            var wrapWidth = (narrower - sides) / fontSize;
            return wrapWidth > 0 && block.Fits(new Vector2(wrapWidth, height), wrapWidth);
        }
    }

    /// <summary>The height that it needs at its current width.</summary>
    public float PreferredHeight => PreferredHeightAt(RectTransform.Size.X);

    internal override Mesh Shape
    {
        get
        {
            if (drawnColor != Color.WithAlpha(1) || drawnStyle != StyleVersion)
                Rebuild();
            return base.Shape;
        }
    }

    /// <summary>The colour tints only the glyph faces; its alpha applies to outlines and shadows too.</summary>
    internal override Color Tint => Color.White.WithAlpha(Alpha);

    int StyleVersion => style?.Version ?? 0;

    /// <summary>The character at an index that excludes tags.</summary>
    public char CharacterAt(int index) => Read()[index];

    /// <summary>The width of a single-line text up to a character index.</summary>
    public float WidthBefore(int index) => Read().PenAt(index) * fontSize;

    /// <summary>Sets the text without allocating a string.</summary>
    public void SetText(ReadOnlySpan<char> value)
    {
        if (value.SequenceEqual(characters.AsSpan(0, length)))
            return;

        if (characters.Length < value.Length)
            characters = new char[value.Length];
        value.CopyTo(characters);
        length = value.Length;
        text = null;
        Reread();
    }

    /// <summary>Shows a number without allocating.</summary>
    public void SetNumber(int value)
    {
        Span<char> digits = stackalloc char[11];
        value.TryFormat(digits, out var count, default, CultureInfo.InvariantCulture);
        SetText(digits[..count]);
    }

    protected override void Build(Mesh mesh)
    {
        drawnColor = Color.WithAlpha(1);
        drawnStyle = StyleVersion;
        var lower = new Vector2(margins.Left, margins.Bottom);
        var upper = new Vector2(margins.Right, margins.Top);
        var area = new Rect(RectTransform.Min + lower, RectTransform.Max - upper);
        var size = FittingSize(area.Size);
        Read().Arrange(area.Size / size, WrapWidth(area.Width, size), alignment);
        block.AddTo(mesh, new Vector2(area.Min.X, area.Max.Y), size, visibleCharacters, style ?? plain.Value, drawnColor);
    }

    /// <summary>The width at which lines wrap, in fractions of the font size.</summary>
    float WrapWidth(float width, float size) => wraps && width > 0 ? width / size : float.PositiveInfinity;

    float FittingSize(Vector2 available)
    {
        if (smallestSize <= 0 || smallestSize >= fontSize || Fits(fontSize))
            return fontSize;

        var small = smallestSize;
        var large = fontSize;
        while (large - small > 0.25f)
        {
            var middle = (small + large) / 2;
            if (Fits(middle))
                small = middle;
            else
                large = middle;
        }

        return small;

        bool Fits(float size) => Read().Fits(available / size, WrapWidth(available.X, size));
    }

    TextBlock Read()
    {
        if (!isRead)
            block.Read(characters.AsSpan(0, length), font ?? Engine.Text.Font.Standard, characterSpacing, lineSpacing, hasTags);
        isRead = true;
        return block;
    }

    static bool TryChange<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;

        field = value;
        return true;
    }

    void Reread<T>(ref T field, T value)
    {
        if (TryChange(ref field, value))
            Reread();
    }

    void Reread()
    {
        isRead = false;
        Remeasure();
    }

    void Remeasure<T>(ref T field, T value)
    {
        if (TryChange(ref field, value))
            Remeasure();
    }

    void Remeasure()
    {
        Rebuild();
        if (Owner is not null)
            Layouts.Remeasure(Transform);
    }
}
