using Engine.Storage;
using Modules.Logging;
using Modules.Match3;

namespace Quenlith.Downloading;

/// <summary>Turns stored data back into what it was. What cannot be read is logged and gives nothing.</summary>
public static class DownloadUtils
{
    /// <summary>Inflates data to bytes when it is binary, else to text; the other result stays empty.</summary>
    public static void TryDecompress(Compression method, byte[] compressedBytes, bool isBinary, out byte[]? bytes, out string? text)
    {
        bytes = null;
        text = null;
        if (method != Compression.Zlib)
            return;

        try
        {
            if (isBinary)
                bytes = ZlibDataCompressing.DecompressZlib_ToBytes(compressedBytes);
            else
                text = ZlibDataCompressing.DecompressZlib_ToStr(compressedBytes);
        }
        catch (Exception fault)
        {
            CustomDebug.LogError("TryDecompress failed: " + fault.Message);
        }
    }

    /// <summary>The record that the text holds, or the type's default.</summary>
    public static T? ReadObjectFromText<T>(string text)
    {
        try
        {
            return StoredText.Read<T>(text);
        }
        catch (InvalidDataException fault)
        {
            CustomDebug.LogError(fault.Message);
            return default;
        }
    }
}
