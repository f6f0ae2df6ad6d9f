using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Engine.Sound;

namespace Desktop;

/// <summary>
/// Plays what the mixer mixes. The sound device asks for it on a thread of its own, so that no slow frame is ever heard. Where
/// there is no device, the mixer goes on in silence.
/// </summary>
sealed unsafe class AudioOutput : IDisposable
{
    /// <summary>Short enough that a tap is heard as it is seen.</summary>
    const int BufferSamples = 1024;

    readonly uint device;

    internal AudioOutput()
    {
        var format = new SoundFormat
        {
            rate = Mixer.SampleRate,
            sampleKind = SoundFormat.Whole16,
            channels = 2,
            bufferSamples = BufferSamples,
            fill = &Fill,
        };
        if (WindowLibrary.Begin(WindowLibrary.Sound) == 0)
            device = WindowLibrary.OpenSoundDevice(null, 0, format, 0, 0);
        if (device == 0)
            Log.Info("There is no sound device; the game goes on in silence.");

        Mixer.Main.HasDevice = device != 0;
        SetPaused(false);
    }

    internal void SetPaused(bool isPaused) => WindowLibrary.PauseSoundDevice(device, isPaused ? 1 : 0);

    public void Dispose() => WindowLibrary.CloseSoundDevice(device);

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
