using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Engine.Sound;

namespace Desktop;

/// <summary>
/// Plays the mixer's output. The audio device pulls samples on its own thread, so slow frames cause no dropouts. Without a device the
/// mixer runs silently. The device stays open until the process ends, since closing one that hangs would take for ever.
/// </summary>
sealed unsafe class AudioOutput
{
    /// <summary>About 23 milliseconds: small enough for sounds to stay in step with the picture.</summary>
    const int BufferSamples = 1024;

    readonly uint device;

    internal AudioOutput()
    {
        var format = new SoundFormat
        {
            rate = Mixer.SampleRate,
            sampleFormat = SoundFormat.Signed16,
            channels = 2,
            bufferSamples = BufferSamples,
            fill = &Fill,
        };
        if (WindowLibrary.InitSubSystem(WindowLibrary.AudioSubSystem) == 0)
            device = WindowLibrary.OpenSoundDevice(null, 0, format, 0, 0);
        if (device == 0)
            Log.Info("No audio device was found; the game runs without sound.");

        Mixer.Main.HasDevice = device != 0;
        SetPaused(false);
    }

    internal void SetPaused(bool isPaused) => WindowLibrary.PauseSoundDevice(device, isPaused ? 1 : 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint data, short* stereo, int bytes)
    {
        var samples = new Span<short>(stereo, bytes / sizeof(short));
        try
        {
            Mixer.Main.Render(samples);
        }
        catch (Exception exception)
        {
            samples.Clear();
            Log.Exception(exception, "Mixing the sound");
        }
    }
}
