using Content.Sound.Notation;
using Content.Sound.Studio;

namespace Content.Tests.Sound;

/// <summary>The game's own descriptions, played once for all tests.</summary>
static class SoundFolder
{
    static readonly Lazy<Dictionary<string, Recording>> recordings = new(() =>
        Directory.GetFiles(Find(), "*.sound").AsParallel().Select(ScoreReader.Read)
            .ToDictionary(score => score.Name, Performance.Play));

    public static Dictionary<string, Recording> Recordings => recordings.Value;

    static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quenlith.slnx")))
            folder = folder.Parent!;
        return Path.Combine(folder.FullName, "sound");
    }
}
