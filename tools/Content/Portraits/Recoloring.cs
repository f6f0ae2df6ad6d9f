using System.Text.RegularExpressions;
using Engine.Drawing;
using Modules.Story;
using SkiaSharp;

namespace Content.Portraits;

/// <summary>Runs the colouring half of the game's own character effect, so that portraits show the colours that the game does.</summary>
sealed partial class Recoloring
{
    public const string EffectFile = "src/Desktop/Effects/Character.glsl";

    const string Main = """
        uniform float zone;
        half4 main(half4 drawn) { return half4(recolor(drawn.rgb / max(drawn.a, 0.001), zone) * drawn.a, drawn.a); }
        """;

    readonly SKRuntimeEffect effect;
    readonly MatchCollection uniforms;

    public Recoloring(string root)
    {
        var file = Path.Combine(root, EffectFile);
        var code = File.ReadAllText(file).Split("// The pages.")[0];
        uniforms = Uniform().Matches(code);
        effect = SKRuntimeEffect.CreateColorFilter(code + Main, out var errors) ?? throw new ContentException(file, 1, 1, errors);
    }

    public SKColorFilter FilterFor(CharacterData look, int zone)
    {
        var values = new MaterialValues();
        values.SetSkinColors(look.skinColorData);
        values.SetHairColors(look.hairColorData);

        using var inputs = new SKRuntimeEffectUniforms(effect) { ["zone"] = (float)zone };
        foreach (Match uniform in uniforms)
        {
            var name = uniform.Groups["name"].Value;
            var value = values.GetVector(name);
            inputs[name] = uniform.Groups["type"].Value == "float" ? value.X : (SKRuntimeEffectUniform)new[] { value.X, value.Y, value.Z, value.W };
        }

        return effect.ToColorFilter(inputs);
    }

    [GeneratedRegex(@"uniform (?<type>float|vec4) (?<name>\w+);")]
    private static partial Regex Uniform();
}
