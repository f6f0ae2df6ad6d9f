namespace Engine.Formats;

/// <summary>One clip: effects as 16-bit WAV, music as Ogg Vorbis.</summary>
public sealed class SoundRecord
{
    /// <summary>The name to load it by: "Sounds/StarFly".</summary>
    public string path = "";

    /// <summary>Ends with .wav or .ogg.</summary>
    public string file = "";

    public int sampleRate = 44100;
    public int channels = 1;

    /// <summary>Whether a pitch is heard in it, which another speed would put out of tune.</summary>
    public bool isPitched = true;

    /// <summary>The length in samples per channel; surplus decoder output is dropped.</summary>
    public int samples;
}
