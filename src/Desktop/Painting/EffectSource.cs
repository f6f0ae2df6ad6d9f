using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Desktop.Painting;

/// <summary>
/// An effect as it is written: the pixel half of a shader in plain GLSL. The text can use
/// <list type="bullet">
/// <item>picture, the texture, and texel, the place in it;</item>
/// <item>color and normal of the corners; colours are multiplied by alpha;</item>
/// <item>place, the point of the screen in fractions from its upper left.</item>
/// </list>
/// Its uniforms are the values of materials by the same names; "// = 1 1" behind one gives the default, else it is 0.
/// </summary>
sealed partial class EffectSource
{
    /// <summary>A number that the effect takes, padded to four.</summary>
    internal readonly record struct Number(string Name, Vector4 Default);

    const string Inputs = """
        varying vec4 color;
        varying vec2 texel;
        varying vec3 normal;
        varying vec2 place;

        """;

    readonly List<Number> numbers = [];
    readonly List<string> textures = ["picture"];

    internal EffectSource(string name, string text)
    {
        Name = name;
        var body = Uniform().Replace(text, Declare);
        var code = new StringBuilder(Inputs);
        if (numbers.Count > 0)
            code.Append($"uniform vec4 ps_uniforms_vec4[{numbers.Count}];\n");
        for (var i = 0; i < textures.Count; i++)
            code.Append($"uniform sampler2D ps_s{i};\n");

        // The next line is the first of the file, so that the driver complains in its numbers.
        Code = code.Append("#define picture ps_s0\n#line 0\n").Append(body).ToString();
    }

    internal string Name { get; }

    /// <summary>The whole pixel shader.</summary>
    internal string Code { get; }

    internal IReadOnlyList<Number> Numbers => numbers;

    /// <summary>The texture of what is drawn, then the effect's own.</summary>
    internal IReadOnlyList<string> Textures => textures;

    /// <summary>Numbers lie in one array of vectors, and a name stands for its part of one. The line stays one line.</summary>
    string Declare(Match uniform)
    {
        var type = uniform.Groups["type"].Value;
        var name = uniform.Groups["name"].Value;
        if (type == "sampler2D")
        {
            textures.Add(name);
            return $"#define {name} ps_s{textures.Count - 1}";
        }

        numbers.Add(new Number(name, ParseDefault(uniform.Groups["default"].Value)));
        var part = type switch { "float" => ".x", "vec2" => ".xy", "vec3" => ".xyz", _ => "" };
        return $"#define {name} ps_uniforms_vec4[{numbers.Count - 1}]{part}";
    }

    static Vector4 ParseDefault(string text)
    {
        var value = Vector4.Zero;
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < Math.Min(4, parts.Length); i++)
            value[i] = float.Parse(parts[i], CultureInfo.InvariantCulture);

        return value;
    }

    [GeneratedRegex(@"^uniform +(?<type>float|vec[234]|sampler2D) +(?<name>\w+) *; *(// *= *(?<default>[-0-9. ]+))?.*$", RegexOptions.Multiline)]
    private static partial Regex Uniform();
}
