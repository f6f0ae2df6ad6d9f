namespace Content.Building;

/// <summary>Writing into the packed folder while a game may be reading it.</summary>
public static class PackedFile
{
    /// <summary>Replaces the file at once, never leaving half of it, and leaves it alone when it holds the same already.</summary>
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
