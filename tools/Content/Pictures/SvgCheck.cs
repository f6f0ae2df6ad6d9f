using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Content.Pictures;

/// <summary>Finds SVG errors that the renderer would ignore silently, by leaving a shape out or painting it black.</summary>
static partial class SvgCheck
{
    static readonly HashSet<string> known =
    [
        "svg", "g", "defs", "use", "symbol", "title", "desc", "metadata", "style",
        "path", "rect", "circle", "ellipse", "line", "polyline", "polygon", "image",
        "linearGradient", "radialGradient", "stop", "pattern", "clipPath", "mask", "marker", "filter",
        "feGaussianBlur", "feOffset", "feMerge", "feMergeNode", "feFlood", "feComposite", "feBlend", "feColorMatrix", "feMorphology",
        "feComponentTransfer", "feFuncR", "feFuncG", "feFuncB", "feFuncA", "feDropShadow", "feTurbulence", "feDisplacementMap",
        "feDiffuseLighting", "feSpecularLighting", "feDistantLight", "fePointLight", "feSpotLight", "feTile", "feImage", "feConvolveMatrix",
    ];

    public static void Run(string file, byte[] bytes)
    {
        var elements = Read(file, bytes).Descendants().ToList();
        var ids = new HashSet<string>();

        foreach (var element in elements)
        {
            if (element.Name.LocalName == "text")
                throw Mistake(file, element, "expected no text in a picture: the game writes its texts itself, in every language");
            if (!known.Contains(element.Name.LocalName) && element.Name.NamespaceName is "" or "http://www.w3.org/2000/svg")
                throw Mistake(file, element, $"expected an SVG element instead of '{element.Name.LocalName}'");
            if (element.Attribute("id") is { } id && !ids.Add(id.Value))
                throw Mistake(file, id, $"expected a unique id: '{id.Value}' is used by an earlier element");
        }

        foreach (var attribute in elements.Attributes())
            foreach (Match reference in Reference().Matches(attribute.Value))
                if (IsLink(attribute, reference) && !ids.Contains(reference.Groups["id"].Value))
                    throw Mistake(file, attribute, $"expected an element with the id '{reference.Groups["id"].Value}'");
    }

    static XDocument Read(string file, byte[] bytes)
    {
        try
        {
            return XDocument.Load(new MemoryStream(bytes), LoadOptions.SetLineInfo);
        }
        catch (XmlException e)
        {
            throw new ContentException(file, e.LineNumber, e.LinePosition, e.Message);
        }
    }

    /// <summary>"#name" alone is a link only in href; elsewhere it is a colour.</summary>
    static bool IsLink(XAttribute attribute, Match reference) =>
        attribute.Name.LocalName == "href" || reference.Value.StartsWith("url", StringComparison.Ordinal);

    static ContentException Mistake(string file, IXmlLineInfo location, string expected) =>
        new(file, location.LineNumber, location.LinePosition, expected);

    [GeneratedRegex(@"url\(['""]?#(?<id>[^)'""]+)['""]?\)|^#(?<id>.+)$")]
    private static partial Regex Reference();
}
