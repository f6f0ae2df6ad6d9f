using Content.Sound.Instruments;
using Content.Sound.Notation;

namespace Content.Sound.Mixing;

/// <summary>Renders a score into a recording.</summary>
public static class Performance
{
    /// <summary>The peak ceiling in decibels, a little below the limit of -3 since Vorbis encoding shifts peaks.</summary>
    const double Ceiling = -3.6;

    const double LongestEcho = 8;

    public static Recording Play(Score score)
    {
        var end = score.Parts.Values.SelectMany(part => part.Notes).Max(note => (double?)(note.Start + note.Length)) ?? 0;
        var length = (int)Math.Round(score.Length * Recording.Rate);
        var recording = new Recording(Math.Max(length, (int)(end * Recording.Rate)) + (int)(LongestEcho * Recording.Rate));
        var sent = new Recording(recording.Length);
        foreach (var part in score.Parts.Values)
            Play(part, recording, sent);
        score.Room.Sound(sent, recording);

        recording = score.IsMusic ? recording.Looped(length) : recording.Trimmed(length);
        Balance(recording, score);
        return recording;
    }

    /// <summary>What a score's line "loudness" sets: that of the loudest three seconds of music, or fifth of a second of an effect.</summary>
    public static double LoudestMoment(Recording recording, Score score) => Loudness.Loudest(recording, score.IsMusic ? 3 : 0.2);

    static void Play(Part part, Recording recording, Recording sent)
    {
        var samples = new float[12 * Recording.Rate];
        for (var i = 0; i < part.Notes.Count; i++)
        {
            var note = part.Notes[i];
            var start = (int)(note.Start * Recording.Rate);
            var tone = new Tone(Pitch.Hertz(note.Pitch), note.Length, note.Level, Seed: i);
            foreach (var layer in part.Instrument.Layers)
            {
                var count = layer.Play(tone, samples);
                var gain = Level.Gain(part.level + note.Level);
                recording.Add(samples.AsSpan(0, count), start, gain, part.pan + layer.pan);
                sent.Add(samples.AsSpan(0, count), start, gain * Level.Gain(part.room), part.pan + layer.pan);
            }
        }
    }

    static void Balance(Recording recording, Score score)
    {
        if (recording.Peak == 0)
            return;
        var louder = score.Loudness - LoudestMoment(recording, score);
        recording.Scale(Level.Gain(Math.Min(louder, Ceiling - Level.Decibels(recording.Peak))));
    }
}
