using Engine;
using Engine.Storage;
using Modules.Logging;
using Modules.Match3;
using Modules.Match3.Checks;
using Modules.Match3.Data;
using Quenlith.Downloading;
using static Modules.Match3.Match3LevelsManager;

namespace Quenlith.Match3;

/// <summary>Reads levels, packed or downloaded. All problems of a level are logged as one entry.</summary>
public static class LevelReader
{
    /// <summary>The packed level at a path; null for one that is missing, unreadable or not playable.</summary>
    public static LevelData? ReadLevel(string path, LevelsInfo info) =>
        Resources.Load<TextAsset>(path) is { } asset && Decode(asset.Bytes, info) is { } level && IsPlayable(level, path) ? level : null;

    /// <summary>Logs what is wrong with the level; false only if its board would crash or never come to rest.</summary>
    public static bool IsPlayable(LevelData level, string name)
    {
        var findings = LevelCheck.Run(level);
        var isPlayable = !findings.Exists(finding => finding.IsFatal);
        if (!isPlayable)
            CustomDebug.LogError($"{name} cannot be played. {string.Join("; ", findings)}");
        else if (findings.Count > 0)
            CustomDebug.LogWarning($"{name} may not play as meant. {string.Join("; ", findings)}");
        return isPlayable;
    }

    /// <summary>The level that the data holds, unchecked.</summary>
    public static LevelData? Decode(byte[] data, LevelsInfo info)
    {
        byte[]? bytes = data;
        string? text = null;
        if (info.compression != Compression.None)
            DownloadUtils.TryDecompress(info.compression, data, info.isBinary, out bytes, out text);
        else if (!info.isBinary)
            text = new TextAsset(data).Text;

        var length = info.isBinary ? bytes?.Length : text?.Length;
        if (length == null)
            return null;
        if (length > LevelPacker.MaxLength)
        {
            CustomDebug.LogError($"No level takes {length} bytes.");
            return null;
        }
        return info.isBinary ? ReadBinary(bytes!) : DownloadUtils.ReadObjectFromText<LevelData>(text!);
    }

    static LevelData? ReadBinary(byte[] bytes)
    {
        try
        {
            return StoredBinary.Read<LevelData>(bytes);
        }
        catch (InvalidDataException fault)
        {
            CustomDebug.LogError(fault.Message);
            return null;
        }
    }
}
