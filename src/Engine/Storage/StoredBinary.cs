using System.Buffers.Binary;

namespace Engine.Storage;

/// <summary>The binary format of stored records: the same content as the JSON, after a header of version, length and checksum.</summary>
public static class StoredBinary
{
    const int HeaderLength = 12;

    static ReadOnlySpan<byte> Version => "SDB1"u8;

    /// <summary>Whether the data starts with this format's signature; it may still be damaged.</summary>
    public static bool IsBinary(ReadOnlySpan<byte> data) => data.StartsWith(Version);

    public static byte[] Write<T>(T value)
    {
        using var stream = new MemoryStream();
        stream.SetLength(HeaderLength);
        stream.Position = HeaderLength;
        using (var writer = new BinaryTokenWriter(stream))
            StoredContract.SerializerFor(typeof(T)).Serialize(writer, value, typeof(T));

        var data = stream.ToArray();
        Seal(data);
        return data;
    }

    /// <exception cref="InvalidDataException">The data is damaged or does not hold such a record.</exception>
    public static T Read<T>(byte[] data)
    {
        if (data.Length < HeaderLength || !IsBinary(data))
            throw new InvalidDataException("The binary data does not begin with a known header and version.");

        var content = data.AsSpan(HeaderLength);
        var length = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(4));
        if (length != content.Length)
            throw new InvalidDataException($"The data holds {content.Length} bytes instead of {length}.");
        if (BinaryPrimitives.ReadUInt32LittleEndian(data.AsSpan(8)) != Crc32C.Of(content))
            throw new InvalidDataException("The data does not match its checksum.");

        return StoredText.Read<T>(new BinaryTokenReader(data, HeaderLength));
    }

    /// <summary>Writes the header for the content that follows it.</summary>
    internal static void Seal(byte[] data)
    {
        Version.CopyTo(data);
        BinaryPrimitives.WriteInt32LittleEndian(data.AsSpan(4), data.Length - HeaderLength);
        BinaryPrimitives.WriteUInt32LittleEndian(data.AsSpan(8), Crc32C.Of(data.AsSpan(HeaderLength)));
    }
}
