/*
 * Lays a recording out in one array, a 44-byte header and then alternating left and right samples,
 * little-endian; Encode sizes the array before WriteHeader runs, since the header's two length
 * fields come from it.
 */
using System.Buffers.Binary;

namespace Content.Sound.Mixing;

/// <summary>Encodes sound effects as 16-bit PCM WAV files.</summary>
public static class WavFile
{
    const int Header = 44;

    public static byte[] Encode(Recording recording)
    {
        var bytes = new byte[Header + 4 * recording.Length];
        WriteHeader(bytes);
        for (var i = 0; i < recording.Length; i++)
        {
            BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(Header + 4 * i), Round(recording.Left[i]));
            BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(Header + 4 * i + 2), Round(recording.Right[i]));
        }
        return bytes;
    }

    /// <summary>
    /// Scales 1 to 32767 and clamps before the cast, so that a sample of 1.5 (about 49150) stays at
    /// 32767 instead of wrapping round.
    /// </summary>
    static short Round(float sample) => (short)Math.Clamp(Math.Round(sample * 32767), short.MinValue, short.MaxValue);

    static void WriteHeader(Span<byte> bytes)
    {
        "RIFF"u8.CopyTo(bytes);
        // The RIFF size leaves out its own 4 bytes and the tag before it.
        BinaryPrimitives.WriteInt32LittleEndian(bytes[4..], bytes.Length - 8);
        "WAVEfmt "u8.CopyTo(bytes[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[22..], 2);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[24..], Recording.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[28..], Recording.Rate * 4);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[32..], 4);
        BinaryPrimitives.WriteInt16LittleEndian(bytes[34..], 16);
        "data"u8.CopyTo(bytes[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[40..], bytes.Length - Header);
    }
}
