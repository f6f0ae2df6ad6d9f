using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>SDL_AudioSpec: the sample format and the callback of an audio device.</summary>
[StructLayout(LayoutKind.Sequential)]
unsafe struct SoundFormat
{
    /// <summary>AUDIO_S16LSB: signed 16-bit samples.</summary>
    internal const ushort Signed16 = 0x8010;

    internal int rate;
    internal ushort sampleFormat;
    internal byte channels;
    internal byte silence;
    internal ushort bufferSamples;
    internal ushort padding;
    internal uint bufferBytes;

    /// <summary>Called on the device's thread, with the buffer to fill and its length in bytes.</summary>
    internal delegate* unmanaged[Cdecl]<nint, short*, int, void> fill;
    internal nint data;
}
