using System.Buffers.Binary;

namespace Engine.Sound;

/// <summary>Writes 16-bit stereo WAV files at <see cref="Mixer.SampleRate"/>.</summary>
public static class WavFile
{
    const int HeaderLength = 44;
    const int BytesPerPair = 4;

    /// <param name="stereo">Interleaved samples.</param>
    public static byte[] Encode(ReadOnlySpan<short> stereo)
    {
        var bytes = new byte[HeaderLength + 2 * stereo.Length];
        WriteHeader(bytes);
        for (var i = 0; i < stereo.Length; i++)
            BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(HeaderLength + 2 * i), stereo[i]);
        return bytes;
    }

    static void WriteHeader(Span<byte> bytes)
    {
        "RIFF"u8.CopyTo(bytes);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[4..], bytes.Length - 8);
        "WAVEfmt "u8.CopyTo(bytes[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[22..], 2);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[24..], Mixer.SampleRate);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[28..], Mixer.SampleRate * BytesPerPair);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[32..], BytesPerPair);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[34..], 16);
        "data"u8.CopyTo(bytes[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[40..], bytes.Length - HeaderLength);
    }
}
