using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine.Drawing;

/// <summary>
/// A fast decoder for the 8-bit RGBA PNGs that the content build writes, several times faster than the general library. Decoding the
/// large atlases dominates the start-up time.
/// </summary>
static class PngReader
{
    const int PixelBytes = 4;

    static readonly byte[] signature = [137, 80, 78, 71, 13, 10, 26, 10];

    /// <summary>Returns null for any other kind of file.</summary>
    internal static Picture? Read(byte[] file)
    {
        if (!file.AsSpan().StartsWith(signature) || file.Length < 33)
            return null;

        var header = file.AsSpan(16, 13);
        var width = BinaryPrimitives.ReadInt32BigEndian(header);
        var height = BinaryPrimitives.ReadInt32BigEndian(header[4..]);
        var isSupported = header[8..].SequenceEqual<byte>([8, 6, 0, 0, 0]);
        if (!isSupported || width is <= 0 or > 16384 || height is <= 0 or > 16384)
            return null;

        using var rows = new ZLibStream(CollectData(file), CompressionMode.Decompress);
        var picture = new Picture(width, height);
        var length = width * PixelBytes;
        Span<byte> above = new byte[length];
        for (var y = 0; y < height; y++)
        {
            var row = picture.Pixels.AsSpan(y * length, length);
            var filter = rows.ReadByte();
            rows.ReadExactly(row);
            Unfilter(filter, row, above);
            above = row;
        }

        return picture;
    }

    /// <summary>Concatenates the IDAT chunks.</summary>
    static MemoryStream CollectData(byte[] file)
    {
        var data = new MemoryStream(file.Length);
        for (var offset = 8; offset + 12 <= file.Length;)
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(offset));
            if (length < 0 || length > file.Length - offset - 12)
                throw new InvalidDataException("The PNG file is truncated.");

            if (file.AsSpan(offset + 4, 4).SequenceEqual("IDAT"u8))
                data.Write(file, offset + 8, length);
            offset += length + 12;
        }

        data.Position = 0;
        return data;
    }

    /// <summary>
    /// Reverses a row's PNG filter, on all four channels at once. Fully optimised from the first call, since start-up waits for it.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Unfilter(int filter, Span<byte> row, ReadOnlySpan<byte> above)
    {
        if (filter == 0)
            return;
        if (filter > 4)
            throw new InvalidDataException($"The PNG file uses the unknown filter type {filter}.");

        var pixels = MemoryMarshal.Cast<byte, uint>(row);
        var upperPixels = MemoryMarshal.Cast<byte, uint>(above);
        var left = Vector128<short>.Zero;
        var corner = Vector128<short>.Zero;
        for (var i = 0; i < pixels.Length; i++)
        {
            var upper = Widen(upperPixels[i]);
            var prediction = filter switch
            {
                1 => left,
                2 => upper,
                3 => (left + upper) >> 1,
                _ => Paeth(left, upper, corner),
            };
            left = (Widen(pixels[i]) + prediction) & Vector128.Create((short)255);
            corner = upper;
            pixels[i] = Vector128.Narrow(left, left).AsUInt32()[0];
        }
    }

    static Vector128<short> Widen(uint pixel) => Vector128.WidenLower(Vector128.CreateScalar(pixel).AsByte()).AsInt16();

    /// <summary>The Paeth predictor: whichever of left, upper and corner is nearest to left + upper - corner.</summary>
    static Vector128<short> Paeth(Vector128<short> left, Vector128<short> upper, Vector128<short> corner)
    {
        var toLeft = Vector128.Abs(upper - corner);
        var toUpper = Vector128.Abs(left - corner);
        var toCorner = Vector128.Abs(left + upper - corner - corner);
        var isLeft = Vector128.LessThanOrEqual(toLeft, Vector128.Min(toUpper, toCorner));
        var isUpper = Vector128.LessThanOrEqual(toUpper, toCorner);
        return Vector128.ConditionalSelect(isLeft, left, Vector128.ConditionalSelect(isUpper, upper, corner));
    }
}
