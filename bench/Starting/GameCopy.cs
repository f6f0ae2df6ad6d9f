using Engine.Formats;
using Engine.Platform;
using Engine.Storage;
using Modules.Match3;

namespace Bench.Starting;

/// <summary>Copies the game with its packed content, as publishing does, but with only the first levels of the main branch.</summary>
static class GameCopy
{
    const string MainLevels = $"Levels/{LevelsLibrary.BranchMain}/";
    const string AssetTable = "StreamingAssets/guids";

    internal static string Make(string folder, int levels)
    {
        var packed = Path.Combine(folder, Application.ContentFolderName);
        CopyFolder(AppContext.BaseDirectory, folder);
        CopyFolder(Application.ContentFolder, packed);

        var indexFile = Path.Combine(packed, ContentIndex.FileName);
        var tableFile = Path.Combine(packed, AssetTable);
        var index = StoredText.Read<ContentIndex>(File.ReadAllText(indexFile));
        var table = StoredText.Read<Dictionary<string, string>>(File.ReadAllText(tableFile));
        var all = index.data.FindAll(data => data.path.StartsWith(MainLevels, StringComparison.Ordinal));
        if (all.Count < levels)
            throw new InvalidOperationException($"Cannot copy the game with {levels} levels: it has {all.Count}.");

        foreach (var level in all.Skip(levels))
        {
            index.data.Remove(level);
            table.Remove(level.path);
            File.Delete(Path.Combine(packed, level.file));
        }

        File.WriteAllText(indexFile, StoredText.Write(index, indented: true));
        File.WriteAllText(tableFile, StoredText.Write(table, indented: true));
        return folder;
    }

    static void CopyFolder(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
