using System.Text;
using Engine;
using Engine.Storage;
using Modules.Match3.Data;
using Modules.Match3.Notation;
using static Modules.Match3.Match3LevelsManager;

namespace Modules.Match3;

/// <summary>Makes the files that the game reads its levels from, and opens them again whatever their form.</summary>
public static class LevelPacker
{
    /// <summary>Many times the size of the largest level; longer data is refused, so that a hostile file cannot exhaust the memory.</summary>
    public const int MaxLength = 512 << 10;

    const byte ZlibMark = 0x78;

    /// <summary>One level in the form that the info names.</summary>
    public static byte[] Pack(LevelData level, LevelsInfo info)
    {
        var data = info.isBinary ? StoredBinary.Write(level) : Encoding.UTF8.GetBytes(StoredText.Write(level));
        return info.compression == Compression.Zlib ? ZlibDataCompressing.CompressZlib(data) : data;
    }

    /// <summary>The file that tells the game the form of all others.</summary>
    public static byte[] PackInfo(LevelsInfo info) => StoredBinary.Write(info);

    /// <summary>
    /// The level in a file on the disk: in the designers' notation if its extension says so, else in a stored form. Stored text
    /// must not have unknown keys here, unlike in the game, which also reads the levels of later versions.
    /// </summary>
    /// <exception cref="InvalidDataException">The file holds no level.</exception>
    public static LevelData ReadFile(string path)
    {
        try
        {
            return Path.GetExtension(path) == LevelText.Extension ? LevelText.Read(File.ReadAllText(path)).Data : Unpack(File.ReadAllBytes(path), isStrict: true);
        }
        catch (NotationException fault)
        {
            throw new InvalidDataException($"line {fault.Position.Line}, column {fault.Position.Column}: {fault.Message}", fault);
        }
    }

    /// <summary>The level in any stored form; its first bytes tell the form.</summary>
    /// <exception cref="InvalidDataException">The file holds no level.</exception>
    public static LevelData Unpack(byte[] data, bool isStrict = false)
    {
        if (data is [ZlibMark, ..])
            data = ZlibDataCompressing.DecompressZlib_ToBytes(data, MaxLength);
        return Unpack(data, StoredBinary.IsBinary(data), Compression.None, isStrict);
    }

    /// <summary>The level in a form that is known.</summary>
    /// <exception cref="InvalidDataException">The file holds no level.</exception>
    public static LevelData Unpack(byte[] data, bool isBinary, Compression compression, bool isStrict = false)
    {
        if (compression == Compression.Zlib)
            data = ZlibDataCompressing.DecompressZlib_ToBytes(data, MaxLength);
        if (data.Length > MaxLength)
            throw new InvalidDataException($"The level has {data.Length} bytes; the limit is {MaxLength}.");
        if (isBinary)
            return StoredBinary.Read<LevelData>(data);

        var text = new TextAsset(data).Text;
        return isStrict ? StoredText.ReadStrictly<LevelData>(text) : StoredText.Read<LevelData>(text);
    }
}
