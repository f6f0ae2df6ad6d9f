/*
 * Reads the descriptions in parallel on first use and keeps their recordings by score name; a
 * mistake or a repeated name throws, again on each later access.
 */
using Content.Sound.Notation;
using Content.Sound.Studio;

namespace Content.Tests.Sound;

/// <summary>The game's own descriptions, played once for all tests.</summary>
static class SoundFolder
{
    static readonly Lazy<Dictionary<string, Recording>> recordings = new(() =>
        Repository.Sources.Files("sound", "*.sound").AsParallel().Select(ScoreReader.Read)
            .ToDictionary(score => score.Name, Performance.Play));

    public static Dictionary<string, Recording> Recordings => recordings.Value;
}
