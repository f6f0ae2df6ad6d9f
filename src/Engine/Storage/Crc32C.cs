using System.Numerics;

namespace Engine.Storage;

/// <summary>The CRC-32C checksum of stored files.</summary>
static class Crc32C
{
    internal static uint Of(ReadOnlySpan<byte> data)
    {
        var checksum = uint.MaxValue;
        foreach (var value in data)
            checksum = BitOperations.Crc32C(checksum, value);
        return ~checksum;
    }
}
