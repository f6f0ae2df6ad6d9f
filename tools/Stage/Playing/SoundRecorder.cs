using Engine;
using Engine.Sound;
using Quenlith;

namespace Stage;

/// <summary>Records what the player would hear, a frame at a time, into a WAV file that is written at the end.</summary>
sealed class SoundRecorder(string file) : IDisposable
{
    readonly List<short> recorded = [];
    readonly short[] frame = new short[2 * (int)MathF.Round(Mixer.SampleRate * GameLoop.StepSeconds)];

    /// <summary>Takes the place of the sound device. Call it after each start of the game.</summary>
    internal void Attach()
    {
        Mixer.Main.HasDevice = true;
        foreach (var clip in Resources.LoadAll<SoundClip>(""))
            clip.Prepare();
    }

    internal void RecordFrame()
    {
        // A script runs faster than music is decoded.
        if (AudioManager.InstanceIfExist is { } audio)
        {
            audio.musicSource1.clip?.Prepare();
            audio.musicSource2.clip?.Prepare();
        }

        Mixer.Main.Render(frame);
        recorded.AddRange(frame);
    }

    public void Dispose() => File.WriteAllBytes(file, WavFile.Encode([.. recorded]));
}
