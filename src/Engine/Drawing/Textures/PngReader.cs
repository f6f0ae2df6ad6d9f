using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine.Drawing;

/// <summary>
/// Reads the kind of PNG that the content build writes, several times faster than the library that reads them all. Large
/// atlases decide how soon the game is there.
/// </summary>
static class PngReader
{
    const int PixelBytes = 4;

    static readonly byte[] signature = [137, 80, 78, 71, 13, 10, 26, 10];

    /// <summary>None for a file of any other kind.</summary>
    internal static Picture? Read(byte[] file)
    {
        if (!file.AsSpan().StartsWith(signature) || file.Length < 33)
            return null;

        var header = file.AsSpan(16, 13);
        var width = BinaryPrimitives.ReadInt32BigEndian(header);
        var height = BinaryPrimitives.ReadInt32BigEndian(header[4..]);
        var isPlain = header[8..].SequenceEqual<byte>([8, 6, 0, 0, 0]);
        if (!isPlain || width is <= 0 or > 16384 || height is <= 0 or > 16384)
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
            Restore(filter, row, above);
            above = row;
        }

        return picture;
    }

    /// <summary>The compressed pixels, which may lie in many pieces.</summary>
    static MemoryStream CollectData(byte[] file)
    {
        var data = new MemoryStream(file.Length);
        for (var place = 8; place + 12 <= file.Length;)
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(place));
            if (length < 0 || length > file.Length - place - 12)
                throw new InvalidDataException("The picture is cut short.");

            if (file.AsSpan(place + 4, 4).SequenceEqual("IDAT"u8))
                data.Write(file, place + 8, length);
            place += length + 12;
        }

        data.Position = 0;
        return data;
    }

    /// <summary>
    /// Each byte is stored as its difference from a guess by the pixels to the left and above. The four parts of a pixel are
    /// worked out side by side. It is optimised from its first call on, since the start of the game waits for it.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Restore(int filter, Span<byte> row, ReadOnlySpan<byte> above)
    {
        if (filter == 0)
            return;
        if (filter > 4)
            throw new InvalidDataException($"The picture has a row of unknown kind {filter}.");

        var pixels = MemoryMarshal.Cast<byte, uint>(row);
        var upperPixels = MemoryMarshal.Cast<byte, uint>(above);
        var left = Vector128<short>.Zero;
        var corner = Vector128<short>.Zero;
        for (var i = 0; i < pixels.Length; i++)
        {
            var upper = Spread(upperPixels[i]);
            var guess = filter switch
            {
                1 => left,
                2 => upper,
                3 => (left + upper) >> 1,
                _ => Nearest(left, upper, corner),
            };
            left = (Spread(pixels[i]) + guess) & Vector128.Create((short)255);
            corner = upper;
            pixels[i] = Vector128.Narrow(left, left).AsUInt32()[0];
        }
    }

    static Vector128<short> Spread(uint pixel) => Vector128.WidenLower(Vector128.CreateScalar(pixel).AsByte()).AsInt16();

    /// <summary>Of left, upper and upper left neighbour the one nearest to left + upper - upper left.</summary>
    static Vector128<short> Nearest(Vector128<short> left, Vector128<short> upper, Vector128<short> corner)
    {
        var toLeft = Vector128.Abs(upper - corner);
        var toUpper = Vector128.Abs(left - corner);
        var toCorner = Vector128.Abs(left + upper - corner - corner);
        var isLeft = Vector128.LessThanOrEqual(toLeft, Vector128.Min(toUpper, toCorner));
        var isUpper = Vector128.LessThanOrEqual(toUpper, toCorner);
        return Vector128.ConditionalSelect(isLeft, left, Vector128.ConditionalSelect(isUpper, upper, corner));
    }
}
