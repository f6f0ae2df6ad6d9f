using Engine;
using Engine.Storage;
using Modules.Logging;
using Modules.Match3;
using Modules.Match3.Checks;
using Modules.Match3.Data;
using Quenlith.Downloading;
using static Modules.Match3.Match3LevelsManager;

namespace Quenlith.Match3;

/// <summary>Reads levels, packed or downloaded. Whatever is wrong with one gives no level and a single entry in the log.</summary>
public static class LevelReader
{
    /// <summary>The packed level at a path. Those made for tests may break the rules of play, and then say so.</summary>
    public static LevelData? ReadLevel(string path, LevelsInfo info)
    {
        if (Resources.Load<TextAsset>(path) is not { } asset || Decode(asset.Bytes, info) is not { } level)
            return null;

        var findings = LevelCheck.Run(level);
        if (findings.Count == 0)
            return level;

        CustomDebug.LogError($"{path} is no good level. {string.Join("; ", findings)}");
        var isForTests = path.StartsWith(string.Format(LevelsPath, LevelsLibrary.BranchTest, ""), StringComparison.Ordinal);
        return isForTests && LevelCheck.FindDamage(level).Count == 0 ? level : null;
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
