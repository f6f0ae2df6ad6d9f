/*
 * Plays one score twice from its source and compares the encoded bytes, WAV followed by Ogg, so
 * anything that varies between two runs in reading, playing or encoding fails the test.
 */
using Content.Sound.Notation;
using Content.Sound.Mixing;
using Engine.Sound;

namespace Content.Tests.Sound;

public class PerformanceTest
{
    [Fact]
    public void ADescriptionGivesTheSameFileInEveryBuild()
    {
        var file = Path.Combine(Repository.Sources.PathOf("sound"), "PopupOpen.sound");

        Assert.Equal(Files(file), Files(file));
    }

    /// <summary>Both kinds of file, one after the other.</summary>
    static byte[] Files(string file)
    {
        var recording = Performance.Play(ScoreReader.Read(file));
        return [.. WavFile.Encode(recording.ToStereo()), .. OggFile.Encode(recording)];
    }
}
