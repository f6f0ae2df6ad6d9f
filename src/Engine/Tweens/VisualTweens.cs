using System.Numerics;
using Engine.Drawing;

namespace Engine.Tweens;

/// <summary>Tweens of colour, alpha, fill amount and material values.</summary>
public static class VisualTweens
{
    public static Tween<Color> ColorTo(this Visual visual, Color color, float duration) =>
        new(() => visual.Color, value => visual.Color = value, color, duration) { Target = visual };

    public static Tween<float> FadeTo(this Visual visual, float alpha, float duration) =>
        new(() => visual.Alpha, value => visual.Alpha = value, alpha, duration) { Target = visual };

    public static Tween<float> FadeTo(this CanvasGroup group, float alpha, float duration) =>
        new(() => group.Alpha, value => group.Alpha = value, alpha, duration) { Target = group };

    public static Tween<float> FillTo(this Image image, float amount, float duration) =>
        new(() => image.FillAmount, value => image.FillAmount = value, amount, duration) { Target = image };

    public static Tween<float> FloatTo(this Material material, string name, float end, float duration) =>
        new(() => material.Values.GetFloat(name), value => material.Values.Set(name, value), end, duration)
        { Target = material };

    public static Tween<Vector4> VectorTo(this Material material, string name, Vector4 end, float duration) =>
        new(() => material.Values.GetVector(name), value => material.Values.Set(name, value), end, duration)
        { Target = material };

    public static Tween<Color> ColorTo(this Material material, string name, Color end, float duration) =>
        new(() => material.Values.GetColor(name), value => material.Values.Set(name, value), end, duration)
        { Target = material };
}
