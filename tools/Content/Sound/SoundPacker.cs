using Content.Building;
using Content.Sound.Notation;
using Content.Sound.Mixing;
using Engine.Formats;
using Engine.Sound;

namespace Content.Sound;

/// <summary>Renders the sound files in "sound": effects as WAV, music as Ogg Vorbis.</summary>
sealed class SoundPacker : IPacker
{
    const string Folder = "sound";

    public IEnumerable<Product> Plan(SourceTree sources)
    {
        var code = sources.KeyWithCode("tools/Content/Sound").ToString();
        foreach (var score in sources.Files(Folder, "*.sound").Select(ScoreReader.Read))
            yield return new Product($"sound {score.Name}", score.Texts.Aggregate(new SourceKey().Add(code), (key, text) => key.Add(text)),
                output => Pack(output, score));
    }

    static void Pack(ProductOutput output, Score score)
    {
        var recording = Performance.Play(score);
        var extension = score.IsMusic ? ".ogg" : ".wav";
        var bytes = score.IsMusic ? OggFile.Encode(recording) : WavFile.Encode(recording.ToStereo());
        var file = output.Write($"sounds/{score.Name}{extension}", bytes);
        foreach (var path in score.Paths)
        {
            output.Assets.Add(path + extension);
            output.Entries.sounds.Add(new SoundRecord
            {
                path = path,
                file = file,
                sampleRate = Recording.Rate,
                channels = 2,
                samples = recording.Length,
                isPitched = score.IsPitched,
            });
        }
    }
}
