using System.IO.Compression;
using System.Text;

namespace Modules.Match3;

/// <summary>Compresses and decompresses data in the zlib format (RFC 1950). A damaged stream throws.</summary>
public static class ZlibDataCompressing
{
    /// <summary>Far above any file of the game; the limit guards against decompression bombs.</summary>
    public const int MaxInflatedLength = 4 << 20;

    const int BufferLength = 512;

    /// <summary>The stream of no data, which the compressing stream leaves out.</summary>
    static readonly byte[] emptyStream = [0x78, 0x9c, 0x03, 0, 0, 0, 0, 0x01];

    static readonly ZLibCompressionOptions level6 = new() { CompressionLevel = 6 };

    public static byte[] CompressZlib(string input, Encoding encoding) => CompressZlib(encoding.GetBytes(input));

    public static byte[] CompressZlib(byte[] input)
    {
        if (input.Length == 0)
            return [.. emptyStream];

        using var output = new MemoryStream();
        using (var zlib = new ZLibStream(output, level6, leaveOpen: true))
            zlib.Write(input);
        return output.ToArray();
    }

    /// <summary>Decodes the text as UTF-8, unless it begins with the byte order mark of another encoding.</summary>
    public static string DecompressZlib_ToStr(byte[] input, int maxLength = MaxInflatedLength)
    {
        using var reader = new StreamReader(new MemoryStream(DecompressZlib_ToBytes(input, maxLength)), Encoding.UTF8);
        return reader.ReadToEnd();
    }

    public static byte[] DecompressZlib_ToBytes(byte[] input, int maxLength = MaxInflatedLength)
    {
        using var zlib = new ZLibStream(new MemoryStream(input), CompressionMode.Decompress);
        using var output = new MemoryStream();
        CopyTo(zlib, output, maxLength);

        // The inflater checks the checksum where it finds one, but treats a stream that is cut off before it as complete.
        var data = output.ToArray();
        return input.AsSpan().LastIndexOf(ChecksumOf(data)) >= 0 ? data : throw new InvalidDataException("The zlib data is cut off.");
    }

    /// <summary>Copies to the end of the source; throws when that is longer than the given length.</summary>
    public static void CopyTo(Stream source, Stream destination, long maxLength = long.MaxValue)
    {
        var buffer = new byte[BufferLength];
        var length = 0L;
        for (var count = source.Read(buffer); count > 0; count = source.Read(buffer))
        {
            length += count;
            if (length > maxLength)
                throw new InvalidDataException($"The data grows beyond {maxLength} bytes.");
            destination.Write(buffer, 0, count);
        }
    }

    /// <summary>The Adler-32 checksum that ends a stream of this data.</summary>
    static byte[] ChecksumOf(byte[] data)
    {
        const int Modulus = 65521;
        var low = 1;
        var high = 0;
        foreach (var value in data)
        {
            low = (low + value) % Modulus;
            high = (high + low) % Modulus;
        }

        return [(byte)(high >> 8), (byte)high, (byte)(low >> 8), (byte)low];
    }
}
