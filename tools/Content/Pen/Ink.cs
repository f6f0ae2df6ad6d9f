using System.Numerics;
using SkiaSharp;

namespace Content.Pen;

/// <summary>A colour or a gradient to paint with.</summary>
readonly record struct Ink(SKColor Color, SKShader? Gradient = null)
{
    public static implicit operator Ink(SKColor color) => new(color);

    public static Ink Linear(Vector2 from, Vector2 to, params SKColor[] colors) =>
        new(SKColors.Black, SKShader.CreateLinearGradient(from, to, colors, SKShaderTileMode.Clamp));

    public static Ink Radial(Vector2 center, float radius, params SKColor[] colors) =>
        new(SKColors.Black, SKShader.CreateRadialGradient(center, radius, colors, SKShaderTileMode.Clamp));

    public static SKColor Faded(SKColor color, float opacity) => color.WithAlpha((byte)(color.Alpha * Math.Clamp(opacity, 0, 1)));

    /// <summary>Soft is the radius of a blur.</summary>
    public SKPaint ToPaint(float soft = 0) => new()
    {
        IsAntialias = true,
        Color = Color,
        Shader = Gradient,
        MaskFilter = soft > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, soft) : null,
    };
}
