using Content.Sound.Mixing;
using Engine.Formats;
using Engine.Sound;

namespace Content.Tests.Sound;

/// <summary>Music goes through an encoder and the game's decoder and has to come out without a seam.</summary>
public sealed class LoopTest : GameTest
{
    const int Length = 2 * Recording.Rate + 777;

    [Fact]
    public void MusicRepeatsSampleForSample()
    {
        var loop = new Recording(Length);
        for (var i = 0; i < Length; i++)
        {
            // Whole numbers of waves, and a beat that tells one place from another.
            loop.Left[i] = (float)(0.3 * Math.Sin(Math.Tau * 700 * i / Length) * Math.Sin(Math.Tau * 3 * i / Length));
            loop.Right[i] = (float)(0.3 * Math.Sin(Math.Tau * 1100 * i / Length) * Math.Cos(Math.Tau * 2 * i / Length));
        }

        var heard = Speaker.Play(Music(loop), 2 * Length + 1000);

        var worst = 0f;
        for (var i = 0; i < heard.Length; i++)
        {
            worst = Math.Max(worst, Math.Abs(heard.Left[i] - loop.Left[i % Length]));
            worst = Math.Max(worst, Math.Abs(heard.Right[i] - loop.Right[i % Length]));
        }
        Assert.InRange(worst, 0, 0.03f);
    }

    [Fact]
    public void PreparedMusicStaysDecodedUntilItPlays()
    {
        var clip = Music(new Recording(Length));
        clip.Prepare();
        GC.Collect();
        Assert.Equal(Length, clip.Samples().ready);
    }

    SoundClip Music(Recording recording)
    {
        File.WriteAllBytes(Path.Combine(folder, "loop.ogg"), OggFile.Encode(recording));
        return new SoundClip(folder, new SoundRecord { path = "Loop", file = "loop.ogg", samples = recording.Length });
    }
}
