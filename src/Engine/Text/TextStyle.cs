using System.Numerics;

namespace Engine.Text;

/// <summary>
/// A text's weight, outline and shadow. Labels share a style and follow its changes; <see cref="Copies.Copy"/> makes a private one. All
/// widths are fractions of the font size, and their sum is limited by <see cref="Font.Reach"/>.
/// </summary>
public sealed class TextStyle : Asset
{
    [Stored] float boldness;
    [Stored] float outline;
    [Stored] Color outlineColor = Color.Black;
    [Stored] Color shadowColor = Color.Clear;
    [Stored] Vector2 shadowOffset = new(0, -0.05f);
    [Stored] float shadowSoftness = 0.1f;
    [Stored] float shadowGrowth;

    /// <summary>Incremented at every change.</summary>
    internal int Version { get; private set; }

    /// <summary>Makes the characters heavier at every edge; negative, lighter.</summary>
    public float Boldness
    {
        get => boldness;
        set => Set(ref boldness, value);
    }

    /// <summary>Width of the outline around the characters; 0 for none.</summary>
    public float Outline
    {
        get => outline;
        set => Set(ref outline, value);
    }

    public Color OutlineColor
    {
        get => outlineColor;
        set => Set(ref outlineColor, value);
    }

    /// <summary>Transparent for no shadow.</summary>
    public Color ShadowColor
    {
        get => shadowColor;
        set => Set(ref shadowColor, value);
    }

    public Vector2 ShadowOffset
    {
        get => shadowOffset;
        set => Set(ref shadowOffset, value);
    }

    /// <summary>Width of the shadow's blurred edge.</summary>
    public float ShadowSoftness
    {
        get => shadowSoftness;
        set => Set(ref shadowSoftness, value);
    }

    /// <summary>How much larger the shadow is than the characters with their outline.</summary>
    public float ShadowGrowth
    {
        get => shadowGrowth;
        set => Set(ref shadowGrowth, value);
    }

    void Set<T>(ref T field, T value)
    {
        field = value;
        Version++;
    }
}
