using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>A compiled effect with its parameters.</summary>
sealed class PaintEffect : IDisposable
{
    const string Backdrop = "backdrop";
    const string PictureSize = "pictureSize";
    const string PictureId = "pictureId";

    static int lastKey;

    readonly Effect effect;
    readonly EffectSource source;
    readonly EffectParameter viewProjection;
    readonly EffectParameter[] numbers;
    readonly EffectParameter[] textures;

    internal PaintEffect(GraphicsDevice device, EffectSource source, string vertexShader)
    {
        this.source = source;
        effect = new Effect(device, CompiledEffect.Pack(source, vertexShader, ++lastKey));
        viewProjection = effect.Parameters[0];
        numbers = [.. source.Numbers.Select((_, index) => effect.Parameters[1 + index])];
        textures = [.. source.Textures.Select((_, index) => effect.Parameters[1 + numbers.Length + index])];
        NeedsBackdrop = source.Textures.Contains(Backdrop);
        foreach (var number in source.Numbers)
            Defaults.Set(number.Name, number.Default);
    }

    /// <summary>The default values of its numeric uniforms.</summary>
    internal Engine.Drawing.MaterialValues Defaults { get; } = new();

    /// <summary>Whether it samples the blurred backdrop.</summary>
    internal bool NeedsBackdrop { get; }

    /// <summary>Sets its parameters and makes it the current effect.</summary>
    internal void Apply(in Matrix4x4 matrix, EffectInputs inputs)
    {
        viewProjection.SetValue(matrix);
        for (var i = 0; i < numbers.Length; i++)
            numbers[i].SetValue(NumberOf(source.Numbers[i], inputs));

        textures[0].SetValue(inputs.Picture);
        for (var i = 1; i < textures.Length; i++)
            textures[i].SetValue(source.Textures[i] == Backdrop ? inputs.Backdrop : inputs.TextureOf(source.Textures[i]));

        effect.CurrentTechnique.Passes[0].Apply();
    }

    public void Dispose() => effect.Dispose();

    static Vector4 NumberOf(EffectSource.Number number, EffectInputs inputs) => number.Name switch
    {
        PictureSize => new Vector4(inputs.PictureSize, 0, 0),
        PictureId => new Vector4(inputs.PictureId, 0, 0, 0),
        _ => inputs.NumberOf(number.Name) ?? number.Default,
    };
}
