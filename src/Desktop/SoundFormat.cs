using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>How the native window library is to ask for sound.</summary>
[StructLayout(LayoutKind.Sequential)]
unsafe struct SoundFormat
{
    /// <summary>Samples of 16 bits with a sign.</summary>
    internal const ushort Whole16 = 0x8010;

    internal int rate;
    internal ushort sampleKind;
    internal byte channels;
    internal byte silence;
    internal ushort bufferSamples;
    internal ushort padding;
    internal uint bufferBytes;

    /// <summary>Called on a thread of the device, with the buffer to fill and its length in bytes.</summary>
    internal delegate* unmanaged[Cdecl]<nint, short*, int, void> fill;
    internal nint data;
}
