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

    // A MatchCollection fills itself lazily, so portraits that are painted in parallel cannot share one.
    readonly (string Name, bool IsFloat)[] uniforms;

    public Recoloring(string root)
    {
        var file = Path.Combine(root, EffectFile);
        var code = File.ReadAllText(file).Split("// The pages.")[0];
        uniforms = [.. Uniform().Matches(code).Select(match => (match.Groups["name"].Value, match.Groups["type"].Value == "float"))];
        effect = SKRuntimeEffect.CreateColorFilter(code + Main, out var errors) ?? throw new ContentException(file, 1, 1, errors);
    }

    public SKColorFilter FilterFor(CharacterData look, int zone)
    {
        var values = new MaterialValues();
        values.SetSkinColors(look.skinColorData);
        values.SetHairColors(look.hairColorData);

        using var inputs = new SKRuntimeEffectUniforms(effect) { ["zone"] = (float)zone };
        foreach (var (name, isFloat) in uniforms)
        {
            var value = values.GetVector(name);
            inputs[name] = isFloat ? value.X : (SKRuntimeEffectUniform)new[] { value.X, value.Y, value.Z, value.W };
        }

        return effect.ToColorFilter(inputs);
    }

    [GeneratedRegex(@"uniform (?<type>float|vec4) (?<name>\w+);")]
    private static partial Regex Uniform();
}
