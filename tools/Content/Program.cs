using System.Diagnostics;
using System.Globalization;
using Content;
using Content.Pictures;

const string Usage = """
    Content build REPOSITORY OUTPUT         packs what changed
    Content render FILE.svg OUT.png [SCALE] draws one picture as the build does
    """;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

switch (args)
{
    case ["build", var root, var output]:
        var watch = Stopwatch.StartNew();
        var build = new ContentBuild(root, output);
        var succeeded = build.Run();
        foreach (var mistake in build.Mistakes)
            Console.WriteLine(mistake.Message);
        if (build.Made.Count > 0)
            Console.WriteLine($"packed in {watch.Elapsed.TotalSeconds:0.0} s: {string.Join(", ", build.Made.Order(StringComparer.Ordinal))}");
        return succeeded ? 0 : 1;

    case ["render", var picture, var image, .. var rest] when rest.Length <= 1:
        var scale = rest is [var text] ? float.Parse(text) : 1;
        File.WriteAllBytes(image, new SvgSource(picture).Render(scale).ToPng());
        return 0;

    default:
        Console.Error.WriteLine(Usage);
        return 2;
}
