using System.Globalization;
using System.Numerics;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweens;

namespace Engine.Text;

/// <summary>
/// A text over a rectangle of the interface, wrapped at its width. In a canvas that stands in the world it is a text of the
/// world. It reads the tags &lt;color=#rrggbb&gt;, &lt;b&gt;, &lt;u&gt; and &lt;u color=#rrggbb&gt;, each with its end.
/// Widths and distances other than the font size and the margins are fractions of the font size.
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

    /// <summary>All of it, with its tags.</summary>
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

    /// <summary>Shrinks a text that doesn't fit its rectangle, down to this font size; 0 for never.</summary>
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

    /// <summary>Room that stays free at the edges, in units.</summary>
    public Border Margins
    {
        get => margins;
        set => Remeasure(ref margins, value);
    }

    /// <summary>Added behind each character.</summary>
    public float CharacterSpacing
    {
        get => characterSpacing;
        set => Reread(ref characterSpacing, value);
    }

    /// <summary>Added between lines.</summary>
    public float LineSpacing
    {
        get => lineSpacing;
        set => Reread(ref lineSpacing, value);
    }

    /// <summary>Goes on in a new line where the rectangle ends.</summary>
    public bool Wraps
    {
        get => wraps;
        set => Remeasure(ref wraps, value);
    }

    /// <summary>Reads tags instead of showing them.</summary>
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

    /// <summary>All characters without the tags, blanks and line feeds included.</summary>
    public int CharacterCount => Read().Count;

    /// <summary>The width at which only its own line feeds break it.</summary>
    public float PreferredWidth => Read().WidthAt(float.PositiveInfinity) * fontSize + margins.Left + margins.Right;

    public float PreferredHeightAt(float width) =>
        Read().HeightAt(RoomIn(width - margins.Left - margins.Right, fontSize)) * fontSize + margins.Bottom + margins.Top;

    /// <summary>The height that it needs at its present width.</summary>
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

    /// <summary>The colour is that of the faces alone; only alpha holds for the outlines and shadows too.</summary>
    internal override Color Tint => Color.White.WithAlpha(Alpha);

    int StyleVersion => style?.Version ?? 0;

    /// <summary>A character, tags not counted.</summary>
    public char CharacterAt(int index) => Read()[index];

    /// <summary>The way from the beginning of a single line to one of its characters, or to its end.</summary>
    public float WidthBefore(int index) => Read().PenAt(index) * fontSize;

    /// <summary>Sets the text without making a string of it.</summary>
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

    /// <summary>Shows a number, as often as it changes.</summary>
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
        var place = new Rect(RectTransform.Min + lower, RectTransform.Max - upper);
        var size = FittingSize(place.Size);
        Read().Arrange(place.Size / size, RoomIn(place.Width, size), alignment);
        block.AddTo(mesh, new Vector2(place.Min.X, place.Max.Y), size, visibleCharacters, style ?? plain.Value, drawnColor);
    }

    /// <summary>The width that lines get, in fractions of the font size.</summary>
    float RoomIn(float width, float size) => wraps && width > 0 ? width / size : float.PositiveInfinity;

    float FittingSize(Vector2 room)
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

        bool Fits(float size) => Read().Fits(room / size, RoomIn(room.X, size));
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
