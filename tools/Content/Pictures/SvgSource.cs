using System.Globalization;
using System.Xml;
using Content.Portraits;
using SkiaSharp;
using Svg.Skia;

namespace Content.Pictures;

/// <summary>An SVG file of the repository.</summary>
public sealed class SvgSource
{
    readonly string file;

    public byte[] Bytes { get; }

    /// <summary>Paints the people that the drawing shows; null if it shows none.</summary>
    internal EmbeddedPortraits? People { get; init => field = EmbeddedPortraits.AreIn(Bytes) ? value : null; }

    /// <summary>Size in the drawing's own pixels.</summary>
    public float Width { get; }
    public float Height { get; }

    public SvgSource(string file)
    {
        this.file = file;
        Bytes = File.ReadAllBytes(file);
        (Width, Height) = ReadSize();
    }

    /// <summary>Renders it at a density in texels per pixel.</summary>
    public Pixels Render(float density)
    {
        SvgCheck.Run(file, Bytes);

        using var svg = new SKSvg();
        var picture = svg.Load(new MemoryStream(People?.Resolve(file, Bytes, density) ?? Bytes)) ?? throw Mistake("expected a drawing");
        var width = (int)MathF.Ceiling(Width * density);
        var height = (int)MathF.Ceiling(Height * density);
        if (Math.Max(width, height) > AtlasLayout.LargestTexture)
            throw Mistake($"expected at most {AtlasLayout.LargestTexture} texels a side, not {width} x {height}; a density of 1 may do");

        using var surface = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(surface);
        canvas.Scale(density);
        canvas.DrawPicture(picture);
        return Pixels.From(surface);
    }

    public ContentException Mistake(string expected) => new(file, 1, 1, expected);

    /// <summary>Reads only the root element, since every build does this for every drawing.</summary>
    (float Width, float Height) ReadSize()
    {
        try
        {
            using var reader = XmlReader.Create(new MemoryStream(Bytes), new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
            reader.MoveToContent();
            var location = (IXmlLineInfo)reader;

            if (TryLength(reader["width"], out var width) && TryLength(reader["height"], out var height))
                return (width, height);
            if (reader["viewBox"]?.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries) is [_, _, var x, var y]
                && TryLength(x, out width) && TryLength(y, out height))
                return (width, height);

            throw new ContentException(file, location.LineNumber, location.LinePosition,
                "expected an svg element with width and height in pixels, or a viewBox");
        }
        catch (XmlException e)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition, e.Message);
        }
    }

    static bool TryLength(string? text, out float length)
    {
        text = text?.EndsWith("px", StringComparison.Ordinal) == true ? text[..^2] : text;
        return float.TryParse(text, CultureInfo.InvariantCulture, out length) && length > 0;
    }
}
