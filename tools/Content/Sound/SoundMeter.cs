using Content.Sound.Instruments;
using Content.Sound.Mixing;
using Content.Sound.Notation;

namespace Content.Sound;

/// <summary>Renders sound files and tells how loud and how long each of them is.</summary>
static class SoundMeter
{
    const string Header = "    LUFS  loudest  peak dB  seconds  name";

    internal static void Print(IEnumerable<string> files, TextWriter output)
    {
        // A mistake in a file is found before the slow part.
        var scores = files.Select(ScoreReader.Read).ToList();
        output.WriteLine(Header);
        foreach (var line in scores.AsParallel().AsOrdered().Select(Measure))
            output.WriteLine(line);
    }

    static string Measure(Score score)
    {
        var recording = Performance.Play(score);
        return $"{Loudness.Integrated(recording),8:0.0} {Performance.LoudestMoment(recording, score),8:0.0} {Level.Decibels(recording.Peak),8:0.0}"
            + $" {(double)recording.Length / Recording.Rate,8:0.00}  {score.Name}";
    }
}
