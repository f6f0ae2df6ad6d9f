using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;
using Modules.Logging;

namespace Modules.TextRendering;

/// <summary>
/// Text drawn as a mesh in the world, sorted like a sprite: wrapped, aligned, with colour tags, outline and shadow. Lengths are
/// pixels of the font at its size. Changes show at the next <see cref="UpdateView"/>, which runs once a frame.
/// </summary>
[Requires(typeof(MeshRenderer))]
public sealed class TextLabel : Component
{
    public const string Shader = "TextLabel/Alpha";
    public const string AlphaColor = "_AlphaColor";

    DirtyFlags dirty = DirtyFlags.All;
    Mesh? mesh;
    TextLabelMaterials? materials;
    List<TextTagToken>? textTokens;
    Vector2 size;
    int characterCount;

    /// <summary>Raised after every rebuild of the mesh.</summary>
    public event EventHandler? Rebuilt;

    /// <summary>Without one nothing is drawn.</summary>
    [field: Stored]
    public Font? Font { get; set => Set(ref field, value, DirtyFlags.All); }

    [field: Stored]
    public string Text
    {
        get;
        set
        {
            if (Set(ref field, value))
                textTokens = null;
        }
    } = "";

    /// <summary>Whether tags are interpreted or shown as typed.</summary>
    [field: Stored]
    public bool IsRichText
    {
        get;
        set
        {
            if (Set(ref field, value, DirtyFlags.All))
                textTokens = null;
        }
    }

    [field: Stored]
    public int FontSize { get; set => Set(ref field, value); } = 24;

    [field: Stored]
    public HorizontalAlignment Horizontal { get; set => Set(ref field, value); }

    [field: Stored]
    public VerticalAlignment Vertical { get; set => Set(ref field, value); }

    [field: Stored]
    public int SpacingX { get; set => Set(ref field, value); }

    [field: Stored]
    public int SpacingY { get; set => Set(ref field, value); }

    /// <summary>The width to wrap at; 0 for no wrapping.</summary>
    [field: Stored]
    public int MaxWidth { get; set => Set(ref field, Math.Max(0, value)); }

    /// <summary>The lines that fit into this height and one more are kept; 0 keeps all.</summary>
    [field: Stored]
    public int MaxHeight { get; set => Set(ref field, Math.Max(0, value)); }

    /// <summary>While true, no line breaks at a space after a digit: "10 000" stays together.</summary>
    [field: Stored]
    public bool BreakDigits { get; set => Set(ref field, value); } = true;

    [field: Stored]
    public TextEffect Effect { get; set => Set(ref field, value); }

    [field: Stored]
    public float OutlineSize { get; set => Set(ref field, value, MeshIf(HasOutline)); }

    [field: Stored]
    public Color OutlineColor { get; set => Set(ref field, value, MeshIf(HasOutline)); } = Color.Red;

    [field: Stored]
    public Vector2 ShadowOffset { get; set => Set(ref field, value, MeshIf(HasShadow)); } = new(3, -3);

    [field: Stored]
    public Color ShadowColor { get; set => Set(ref field, value, MeshIf(HasShadow)); } = Color.Black.WithAlpha(0.3f);

    /// <summary>Its alpha goes to the material, so fading rebuilds no mesh.</summary>
    [field: Stored]
    public Color Color
    {
        get;
        set => Set(ref field, value, MeshIf(value.WithAlpha(1) != solidColor) | (value.a == field.a ? DirtyFlags.None : DirtyFlags.Material));
    } = Color.Black;

    [field: Stored]
    public ShaderVariant FxVariant
    {
        get;
        set
        {
            if (Set(ref field, value, DirtyFlags.Material) && IsActive)
                UpdateMaterial();
        }
    }

    public int SortingOrder
    {
        get => Renderer.SortingOrder;
        set => Renderer.SortingOrder = value;
    }

    /// <summary>Every mode but None needs a <see cref="RectTransform"/> on the object.</summary>
    [field: Stored]
    public RectBindMode RectBind
    {
        get;
        set
        {
            if (value != RectBindMode.None && Rectangle is null)
                CustomDebug.LogError("Text Label: Rect Transform not found! Add one to use auto-size feature!");
            else if (Set(ref field, value))
                Bind();
        }
    }

    public bool Dirty => dirty != DirtyFlags.None;

    /// <summary>The size of the text as it was last built; before that, as it will be.</summary>
    public Vector2 Size => size == Vector2.Zero ? size = SizeOf(Wrap()) : size;

    public Color solidColor => Color.WithAlpha(1);

    public MeshRenderer Renderer => field ??= Get<MeshRenderer>();

    internal bool HasOutline => Effect is TextEffect.Outline or TextEffect.OutlineAndShadow;

    internal bool HasShadow => Effect is TextEffect.Shadow or TextEffect.OutlineAndShadow;

    /// <summary>From one baseline to the next. The font's line height counts in whole multiples of its size.</summary>
    internal int LineAdvance => (int)Font!.LineHeight * FontSize + SpacingY;

    internal float FirstLineHeight => Font!.Ascent * FontSize;

    /// <summary>The object's rectangle, which is watched from the moment it is found.</summary>
    RectTransform? Rectangle
    {
        get
        {
            if (field is null && (field = Find<RectTransform>()) is not null)
                field.SizeChanged += FollowRectangle;
            return field;
        }
    }

    /// <summary>Rebuilds whatever is dirty.</summary>
    /// <param name="requestCharacters">Whether to generate the text's glyphs first, even if nothing has changed.</param>
    public void UpdateView(bool requestCharacters)
    {
        if (Font is null)
            return;

        if (requestCharacters)
            foreach (var letter in Text)
                Font.GlyphOf(letter);

        var due = dirty;
        dirty = DirtyFlags.None;
        if (due.HasFlag(DirtyFlags.Mesh))
            RebuildMesh(Font);
        else if (due.HasFlag(DirtyFlags.Material))
            UpdateMaterial();
    }

    /// <summary>The lines as they would be drawn now; null without a font or a text.</summary>
    public TextLabelInfo? Wrap()
    {
        textTokens ??= IsRichText ? TextTagParser.Tokenize(Text) : [new TextTagToken(TokenType.Words, [Text])];
        return Font is null || Text == "" ? null : TextWrapper.Wrap(this, textTokens);
    }

    internal float AdvanceOf(char letter) => Font!.GlyphOf(letter).Advance * FontSize + SpacingX;

    protected override void OnStarted() => FollowRectangle();

    protected override void OnFrame(float deltaTime) => UpdateView(requestCharacters: true);

    protected override void OnDestroyed()
    {
        Rectangle?.SizeChanged -= FollowRectangle;
        materials?.Release();
        if (mesh is null)
            return;

        Renderer.Mesh = null;
        mesh.Destroy();
    }

    static DirtyFlags MeshIf(bool isAffected) => isAffected ? DirtyFlags.Mesh : DirtyFlags.None;

    bool Set<T>(ref T setting, T value, DirtyFlags affected = DirtyFlags.Mesh)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return false;

        setting = value;
        dirty |= affected;
        return true;
    }

    Vector2 SizeOf(TextLabelInfo? info) =>
        info is null ? Vector2.Zero : new Vector2(info.MaxLength, FirstLineHeight + LineAdvance * (info.Strings.Count - 1));

    void UpdateMaterial()
    {
        if (Font is null)
            return;

        materials ??= new TextLabelMaterials(Renderer);
        materials.Update(Font, FxVariant, Color.a, characterCount);
    }

    void RebuildMesh(Font font)
    {
        mesh ??= new Mesh();
        mesh.Clear();
        Renderer.Mesh = mesh;

        var info = Wrap();
        if (info is not null)
            new TextMeshBuilder(this, font, info, mesh, Rectangle?.Size ?? Vector2.Zero).Build();
        size = SizeOf(info);
        characterCount = info?.TotalCount ?? 0;
        UpdateMaterial();
        Rebuilt?.Invoke(this, EventArgs.Empty);
        if (RectBind == RectBindMode.DriveSize)
            FollowRectangle();
    }

    void Bind()
    {
        if (RectBind != RectBindMode.FitIn)
        {
            MaxWidth = 0;
            MaxHeight = 0;
        }

        FollowRectangle();
    }

    void FollowRectangle()
    {
        if (Rectangle is not { } rectangle)
            return;

        if (RectBind == RectBindMode.DriveSize)
        {
            rectangle.Size = Size;
        }
        else if (RectBind == RectBindMode.FitIn)
        {
            MaxWidth = (int)rectangle.Size.X;
            MaxHeight = (int)rectangle.Size.Y;
            UpdateView(requestCharacters: true);
        }
    }
}
