using System.Runtime.InteropServices;
using Engine;
using Engine.Sound;
using Microsoft.Xna.Framework.Audio;

namespace Desktop;

/// <summary>Plays what the mixer mixes. Where no sound device is, the mixer goes on in silence.</summary>
sealed class Speaker : IDisposable
{
    /// <summary>Long enough to bridge a slow frame, short enough that a tap is heard as it is seen.</summary>
    const int QueuedBuffers = 3;
    const int BufferSamples = 1024;

    readonly byte[] buffer = new byte[BufferSamples * 4];
    readonly DynamicSoundEffectInstance? device;

    internal Speaker()
    {
        try
        {
            device = new DynamicSoundEffectInstance(Mixer.SampleRate, AudioChannels.Stereo);
            Fill();
            device.Play();
        }
        catch (Exception exception) when (exception is NoAudioHardwareException or DllNotFoundException)
        {
            Log.Info("There is no sound device; the game goes on in silence.");
        }

        Mixer.Main.HasDevice = device is not null;
    }

    /// <summary>Hands over as much as was played since the last call.</summary>
    internal void Fill()
    {
        while (device?.PendingBufferCount < QueuedBuffers)
        {
            Mixer.Main.Render(MemoryMarshal.Cast<byte, short>(buffer.AsSpan()));
            device.SubmitBuffer(buffer);
        }
    }

    public void Dispose() => device?.Dispose();
}
