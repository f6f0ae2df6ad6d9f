namespace Content.Building;

/// <summary>Writes into the packed folder safely while a game may be reading it.</summary>
public static class PackedFile
{
    /// <summary>Replaces the file atomically, unless its content is unchanged.</summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        if (File.Exists(path) && bytes.SequenceEqual(File.ReadAllBytes(path)))
            return;

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var unfinished = path + ".new";
        File.WriteAllBytes(unfinished, bytes);
        File.Move(unfinished, path, overwrite: true);
    }
}
