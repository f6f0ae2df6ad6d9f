using System.Text;
using System.Text.RegularExpressions;
using Content.Building;
using Content.People;
using SkiaSharp;

namespace Content.Portraits;

/// <summary>
/// Lets a drawing show somebody of the cast, standing on the origin in the figure's units:
/// &lt;image href="person:Mara/ball@Happy.Wave" transform="translate(240 1200) scale(.6)"/&gt;.
/// </summary>
sealed partial class EmbeddedPortraits(SourceTree sources)
{
    static readonly SKRect view = new(-500, -2000, 500, 40);

    readonly Lazy<PortraitPainter> painter = new(() => new PortraitPainter(sources.Root));

    /// <summary>A hash of everything that affects how people look.</summary>
    public string Key => field ??= sources.Files("src/Story/Characters/Cast")
        .Append(sources.PathOf(Recoloring.EffectFile))
        .Aggregate(PeoplePacker.KeyOfAll(sources).Add(sources.KeyWithCode("tools/Content/Portraits").ToString()), (key, file) => key.AddFile(file))
        .ToString();

    public static bool AreIn(ReadOnlySpan<byte> drawing) => drawing.IndexOf("\"person:"u8) >= 0;

    /// <summary>The drawing with a picture in place of each person.</summary>
    public byte[] Resolve(string file, byte[] drawing, float density)
    {
        var text = Encoding.UTF8.GetString(drawing);
        return Encoding.UTF8.GetBytes(Person().Replace(text, match =>
        {
            try
            {
                var scale = match.Groups["scale"].Success ? float.Parse(match.Groups["scale"].Value) : 1;
                var png = Convert.ToBase64String(Paint(Sitter.Parse(match.Groups["sitter"].Value), scale * density));
                return $"x=\"{view.Left}\" y=\"{view.Top}\" width=\"{view.Width}\" height=\"{view.Height}\" href=\"data:image/png;base64,{png}\"";
            }
            catch (FormatException mistake)
            {
                throw new ContentException(file, text.AsSpan(0, match.Index).Count('\n') + 1, 1, "expected " + mistake.Message);
            }
        }));
    }

    byte[] Paint(Sitter sitter, float density)
    {
        using var portrait = painter.Value.Portray(sitter, view, new SKSizeI((int)(view.Width * density), (int)(view.Height * density)));
        using var pixels = portrait.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.NoFilters, 1))!;
        return png.ToArray();
    }

    [GeneratedRegex("""href="person:(?<sitter>[^"]*)"(?=[^>]*scale\(-?(?<scale>[\d.]+)|)""")]
    private static partial Regex Person();
}
