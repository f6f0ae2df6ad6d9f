using System.Text.RegularExpressions;
using Engine;
using Engine.Drawing;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop.Painting;

/// <summary>Loads one effect per GLSL file of a folder. A broken one is logged with its line and replaced by the plain effect.</summary>
sealed partial class EffectLibrary : IDisposable
{
    const string PlainName = "Plain";

    readonly Dictionary<string, PaintEffect> effects = [];
    readonly HashSet<string> missing = [];

    internal EffectLibrary(GraphicsDevice device, string folder)
    {
        var vertexShader = File.ReadAllText(Path.Combine(folder, "Vertex.vert"));
        foreach (var file in Directory.EnumerateFiles(folder, "*.glsl", SearchOption.AllDirectories))
            Load(device, Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'), file, vertexShader);
        Plain = effects[PlainName];
    }

    internal PaintEffect Plain { get; }

    internal PaintEffect Get(Material? material) => material is null ? Plain : Get(material.Effect);

    internal PaintEffect Get(string name)
    {
        if (effects.TryGetValue(name, out var effect))
            return effect;

        if (missing.Add(name))
            Log.Error($"There is no effect '{name}'.");
        return Plain;
    }

    /// <summary>Draws with each effect once, so that a broken one is reported at start-up and not on some later screen.</summary>
    internal void Validate(RenderTargets targets, TextureCache textures)
    {
        using var target = targets.New(4, 4);
        foreach (var (name, effect) in effects.ToArray())
            try
            {
                targets.Fill(target, effect, new EffectInputs(textures, textures.Get(null)));
            }
            catch (Exception exception)
            {
                effects.Remove(name);
                ReportBroken(name, exception.Message);
            }
    }

    public void Dispose()
    {
        foreach (var effect in effects.Values)
            effect.Dispose();
    }

    void Load(GraphicsDevice device, string name, string file, string vertexShader)
    {
        try
        {
            var source = new EffectSource(name, File.ReadAllText(file));
            if (ShaderCheck.FindFault(source.Code) is { } fault)
                ReportBroken(name, fault);
            else
                effects[name] = new PaintEffect(device, source, vertexShader);
        }
        catch (Exception exception)
        {
            ReportBroken(name, exception.Message);
        }
    }

    void ReportBroken(string name, string fault)
    {
        missing.Add(name);
        Log.Error($"{name}.glsl{LineIn(fault)}: {fault}");
    }

    /// <summary>Drivers write the error's location as "0:12(5)", "0(12)" or "0:12".</summary>
    static string LineIn(string message) => Location().Match(message) is { Success: true } location ? $", line {location.Groups[1]}" : "";

    [GeneratedRegex(@"\b0[:(](\d+)")]
    private static partial Regex Location();
}
