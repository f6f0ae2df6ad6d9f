using System.Diagnostics;
using System.Globalization;
using Content;
using Content.Building;
using Content.Pictures;
using Content.Portraits;
using Content.Skeletons;
using Content.Sound;
using Content.Sound.Mixing;
using Content.Sound.Notation;
using Engine.Sound;

const string Usage = $"""
    Content build REPOSITORY OUTPUT [NUMBER] packs what changed; the game can show the build's number
    Content render FILE.svg OUT.png [SCALE] draws one picture as the build does
    Content pose skeleton.json OUT.png [SCALE] shows a figure of this repository in all its animations
    Content people OUT.png WIDTH SHEET      a contact sheet of the people: {ContactSheet.Names}
    Content people OUT.png WIDTH whole|half|face {Sitter.Notation} ...
    Content play FILE.sound OUT.wav        plays one sound as the build does
    Content loudness FILE.sound...         prints the loudness, peak and length of sounds
    Content texture resize|transparent|log FILE.png... pads to blocks of four, clears one pixel, or lists unfit sizes
    """;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

switch (args)
{
    case ["build", var root, var output, .. var number]:
        var watch = Stopwatch.StartNew();
        var build = new ContentBuild(root, output, number is [var buildNumber, ..] ? buildNumber : "");
        var succeeded = build.Run();
        foreach (var mistake in build.Mistakes)
            Console.WriteLine(mistake.Message);
        if (build.Made.Count > 0)
            Console.WriteLine($"packed in {watch.Elapsed.TotalSeconds:0.0} s: {string.Join(", ", build.Made.Order(StringComparer.Ordinal))}");
        return succeeded ? 0 : 1;

    case ["render", var picture, var image, .. var scale]:
        var drawing = new SvgSource(picture) { People = new EmbeddedPortraits(new SourceTree(".")) };
        File.WriteAllBytes(image, drawing.Render(ScaleIn(scale)).ToPng());
        return 0;

    case ["pose", var skeleton, var image, .. var scale]:
        File.WriteAllBytes(image, new SkeletonSheet(new SourceTree("."), Path.GetFullPath(skeleton)).ToPng(ScaleIn(scale)));
        return 0;

    case ["people", var image, var width, var sheet, .. var sitters]:
        var painter = new PortraitPainter(".");
        File.WriteAllBytes(image, ContactSheet.Of(sheet, sitters, painter).ToPng(painter, int.Parse(width)));
        return 0;

    case ["play", var score, var recording]:
        return Report(() => File.WriteAllBytes(recording, WavFile.Encode(Performance.Play(ScoreReader.Read(score)).ToStereo())));

    case ["loudness", .. var scores] when scores.Length > 0:
        return Report(() => SoundMeter.Print(scores, Console.Out));

    case ["texture", "resize", .. var files]:
        Array.ForEach(files, TextureTools.ResizeTexture);
        return 0;
    case ["texture", "transparent", .. var files]:
        Array.ForEach(files, TextureTools.MakeTextureTransparent);
        return 0;
    case ["texture", "log", .. var files]:
        TextureTools.BeginLog();
        Array.ForEach(files, TextureTools.LogTextureInfo);
        TextureTools.EndLog();
        return 0;
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}

// Prints a mistake in a source instead of a stack trace.
static int Report(Action action)
{
    try
    {
        action();
        return 0;
    }
    catch (Exception exception) when (exception is ContentException or IOException)
    {
        Console.Error.WriteLine(exception.Message);
        return 1;
    }
}

static float ScaleIn(string[] rest) => rest is [var scale, ..] ? float.Parse(scale) : 1;
