using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Desktop.Painting;

/// <summary>
/// The source of an effect: a pixel shader in plain GLSL. It can use
/// <list type="bullet">
/// <item>picture, the texture, and texel, the texture coordinate;</item>
/// <item>color and normal, from the vertices; colours have premultiplied alpha;</item>
/// <item>screenUv, the screen position in fractions from its upper left.</item>
/// </list>
/// Its uniforms are the values of materials by the same names; "// = 1 1" after one sets its default, which is otherwise 0.
/// </summary>
sealed partial class EffectSource
{
    /// <summary>A numeric uniform, padded to a vec4.</summary>
    internal readonly record struct Number(string Name, Vector4 Default);

    const string Inputs = """
        varying vec4 color;
        varying vec2 texel;
        varying vec3 normal;
        varying vec2 screenUv;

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

        // The #line directive makes the driver's errors use the file's own line numbers.
        Code = code.Append("#define picture ps_s0\n#line 0\n").Append(body).ToString();
    }

    internal string Name { get; }

    /// <summary>The whole pixel shader.</summary>
    internal string Code { get; }

    internal IReadOnlyList<Number> Numbers => numbers;

    /// <summary>The draw call's texture, then the effect's own samplers.</summary>
    internal IReadOnlyList<string> Textures => textures;

    /// <summary>Replaces a uniform by a #define for its element of one vec4 array, or for its sampler, keeping the line count.</summary>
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
