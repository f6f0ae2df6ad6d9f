using System.Security.Cryptography;
using System.Text;
using Engine.Bundles;
using Engine.Drawing;
using Engine.Storage;
using Modules.Match3;
using Modules.Match3.Data;
using Quenlith.Downloading;
using Quenlith.Downloading.LevelManifest;

namespace Stage;

/// <summary>Writes the content server's tree of static files, with the names, hashes and documents of the game's own code.</summary>
sealed class Publisher(string folder, string url, EnvironmentType environment = EnvironmentType.Prod)
{
    /// <summary>A level to publish.</summary>
    internal sealed record Entry(string Branch, int Number, LevelData Data)
    {
        internal bool IsBinary { get; init; } = true;
        internal Compression Compression { get; init; } = Compression.Zlib;
        internal UpdateSeverityType Severity { get; init; }
    }

    string LevelsFolder => $"{ContentServer.FolderOf(environment)}/{LevelDownloadManager.Match3}";

    /// <summary>Publishes the levels for one version of the game; those of other versions stay. The server is locked meanwhile.</summary>
    internal void PublishLevels(Version version, IEnumerable<Entry> levels)
    {
        version = LevelDownloadManager.WithFourParts(version);
        var lockFile = Write($"{LevelsFolder}/{LevelDownloadManager.Lock}", []);
        var versionFolder = $"{LevelsFolder}/{version}";
        FilesUtils.DeleteDirectory(Path.Combine(folder, versionFolder));

        var manifest = new Manifest([.. levels.GroupBy(level => level.Branch).Select(branch => WriteBranch(versionFolder, branch))]);
        WriteCompressed($"{versionFolder}/Manifest", manifest);

        var registry = ReadRegistry();
        registry.MergeWithNew(new ManifestItem(version, ContentServer.Join(url, $"{versionFolder}/Manifest")));
        WriteCompressed($"{LevelsFolder}/{LevelDownloadManager.ManifestRegistry}", registry);
        Write($"{LevelsFolder}/{LevelDownloadManager.UpdateKey}", Encoding.UTF8.GetBytes(StoredText.Write(Guid.NewGuid().ToString("n"))));
        File.Delete(lockFile);
    }

    internal void PublishBundle(BundleRecord bundle)
    {
        var file = AssetBundle.Pack(bundle);
        var path = $"{ContentServer.FolderOf(environment)}/{AssetBundleDownloaderManager.AssetBundles}/{bundle.name}";
        var version = new BundleVersion(AssetBundle.CrcOf(file), BitConverter.ToUInt128(MD5.HashData(file)));
        Write(path, file);
        Write(path + AssetBundleDownloaderManager.ManifestExt, Encoding.UTF8.GetBytes(version.ToManifest()));
    }

    /// <summary>The bundle that the debug panel loads: one template that shows one of the game's pictures.</summary>
    internal static BundleRecord SampleBundle()
    {
        var picture = new SpriteComponentRecord { picture = "star", sortingLayer = "UI" };
        return new BundleRecord
        {
            name = AssetBundlePanel.SampleBundle,
            pictures = { [picture.picture] = Sprite.Named("Pieces/star").ToPicture().ToPng() },
            texts = { ["greeting"] = "Hello from the content server." },
            templates = { [AssetBundlePanel.SampleBundle] = new TemplateRecord { name = "Downloaded star", components = [picture] } },
        };
    }

    Branch WriteBranch(string versionFolder, IGrouping<string, Entry> branch) => new(
        ContentServer.Join(url, $"{versionFolder}/{branch.Key}"),
        branch.Key,
        [.. branch.OrderBy(entry => entry.Number).Select(entry => WriteLevel($"{versionFolder}/{branch.Key}", entry))]);

    Level WriteLevel(string branchFolder, Entry entry)
    {
        var plain = new Match3LevelsManager.LevelsInfo { isBinary = entry.IsBinary, compression = Compression.None };
        var file = Write($"{branchFolder}/{Level.NameByNumber(entry.Number, entry.IsBinary)}", LevelPacker.Pack(entry.Data, plain));
        var hash = Branch.CompressAndHashFile(file, entry.IsBinary, entry.Compression);

        // Levels of all forms share the branch's folder.
        var formFolder = Path.Combine(folder, branchFolder, entry.Compression.ToString());
        File.Move(Path.Combine(formFolder, Path.GetFileName(file)), file, overwrite: true);
        Directory.Delete(formFolder);
        return new Level(entry.Number, hash, entry.IsBinary, entry.Severity, entry.Compression);
    }

    ManifestRegistry ReadRegistry()
    {
        var file = Path.Combine(folder, LevelsFolder, LevelDownloadManager.ManifestRegistry);
        return File.Exists(file) ? StoredText.Read<ManifestRegistry>(ZlibDataCompressing.DecompressZlib_ToStr(File.ReadAllBytes(file))) : new();
    }

    void WriteCompressed<T>(string path, T document) =>
        Write(path, ZlibDataCompressing.CompressZlib(StoredText.Write(document, indented: true), new UTF8Encoding(false)));

    string Write(string path, byte[] bytes)
    {
        var file = Path.Combine(folder, path);
        FilesUtils.CreateDirectoryForFilename(file);
        File.WriteAllBytes(file, bytes);
        return file;
    }
}
