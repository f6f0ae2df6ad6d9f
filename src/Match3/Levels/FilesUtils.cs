namespace Modules.Match3;

/// <summary>Files and folders, named with forward slashes. Null and empty paths are ignored.</summary>
public static class FilesUtils
{
    public static string? FixPathSlashes(string? path) => path?.Replace('\\', '/');

    public static string[]? GetDirectories(string? path) =>
        string.IsNullOrEmpty(path) ? null : [.. Directory.GetDirectories(FixPathSlashes(path)!).Select(name => FixPathSlashes(name)!)];

    /// <summary>Moves a file, overwriting the destination in one step, so that a failure cannot lose both.</summary>
    public static void MoveFile(string? src, string? dst)
    {
        if (!string.IsNullOrEmpty(src) && !string.IsNullOrEmpty(dst))
            File.Move(src, dst, overwrite: true);
    }

    public static void DeleteFile(string? path)
    {
        if (File.Exists(path))
            File.Delete(path);
    }

    public static void DeleteDirectory(string? path)
    {
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
    }

    public static void CreateDirectoryForFilename(string? filename) => TryCreateDirectory(Path.GetDirectoryName(filename));

    public static void TryCreateDirectory(string? dir)
    {
        if (!string.IsNullOrEmpty(dir))
            Directory.CreateDirectory(dir);
    }

    public static byte[] ReadAllBytes(BinaryReader reader)
    {
        using var bytes = new MemoryStream();
        ZlibDataCompressing.CopyTo(reader.BaseStream, bytes);
        return bytes.ToArray();
    }
}
